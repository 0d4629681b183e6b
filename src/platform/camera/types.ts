import type {StyleProp, ViewStyle} from 'react-native';

/** The picture of the back camera, searched for QR codes. The camera stops when the view goes away. */
export interface QrCodeCameraProps {
  isScanning: boolean;
  /** May report the same code many times over. */
  onCode(text: string): void;
  /** The camera is missing, in use by another app, or not permitted. */
  onFailure?(): void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}
