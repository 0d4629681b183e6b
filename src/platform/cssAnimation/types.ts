import type {ViewStyle} from 'react-native';

export interface CssAnimation {
  from: ViewStyle;
  to: ViewStyle;
  duration: number; // ms
  easing: 'linear' | 'ease-in-out';
  isEndless?: boolean;
}
