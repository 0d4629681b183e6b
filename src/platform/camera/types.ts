import type {StyleProp, ViewStyle} from 'react-native';

/** The picture of the back camera, searched for QR codes. The camera stops when the view goes away. */
export interface QrCodeCameraProps {
  isScanning: boolean;
  /** May report the same code many times over. */
  onCode(text: string): void;
  /** The camera can't be used: it is missing, taken, or refused. */
  onFailure?(): void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}
