import type {ViewStyle} from 'react-native';

export interface CssAnimation {
  from: ViewStyle;
  /** Steps on the way, by their share of the duration: `'20%'`. */
  steps?: Record<`${number}%`, ViewStyle>;
  to: ViewStyle;
  duration: number; // ms
  easing: 'linear' | 'ease-in-out' | 'ease-out';
  isEndless?: boolean;
  /** Leaves the view as the last step has drawn it. */
  keepsEnd?: boolean;
}
