import type {Insets, ViewProps} from 'react-native';

/** Props that enlarge the touchable area of a small control: `<Pressable {...touchArea(10)} />`. */
export type TouchArea = (room: number | Insets) => Pick<ViewProps, 'hitSlop'>;
