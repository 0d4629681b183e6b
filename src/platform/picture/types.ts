import type {ImageContentFit} from 'expo-image';
import type {ImageStyle, StyleProp} from 'react-native';

export interface PictureProps {
  /** An address, or one of the app's own images: `require('./logo.png')`. */
  source: {uri?: string} | number;
  contentFit?: ImageContentFit;
  /** Duration of the fade-in, in ms. */
  transition?: number;
  /** In a recycled list cell the old image is cleared when this key changes. */
  recyclingKey?: string;
  /** High for what is visible when the screen opens. */
  priority?: 'high' | 'normal';
  accessibilityLabel: string;
  testID?: string;
  style?: StyleProp<ImageStyle>;
  /** Receives the size of the image itself. */
  onLoad?: (size: {width: number; height: number}) => void;
  onError?: () => void;
}
