import type {ReactNode} from 'react';
import type {ColorValue, StyleProp, ViewStyle} from 'react-native';

/** Given to a list as its `refreshControl`: pulling the list down at its top calls `onRefresh`. */
export interface RefreshControlProps {
  refreshing: boolean;
  onRefresh: () => void;
  tintColor?: ColorValue;
  colors?: ColorValue[];
  /** Set by the list that it is given to. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
