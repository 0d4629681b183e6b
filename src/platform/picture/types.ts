import type {ImageContentFit} from 'expo-image';
import type {ImageStyle, StyleProp} from 'react-native';

export interface PictureProps {
  source: {uri?: string} | number;
  contentFit?: ImageContentFit;
  /** Milliseconds in which the loaded picture fades in. */
  transition?: number;
  /** A list that draws another picture in the same place never shows the one before under this key. */
  recyclingKey?: string;
  /** The picture that the shopper looks at first. */
  priority?: 'high' | 'normal';
  accessibilityLabel: string;
  testID?: string;
  style?: StyleProp<ImageStyle>;
  onError?: () => void;
}
