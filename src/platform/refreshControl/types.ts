import type {ReactNode} from 'react';
import type {ColorValue, StyleProp, ViewStyle} from 'react-native';

/** For the `refreshControl` prop of lists and scroll views. */
export interface RefreshControlProps {
  refreshing: boolean;
  onRefresh: () => void;
  tintColor?: ColorValue;
  colors?: ColorValue[];
  /** Set by the list. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
