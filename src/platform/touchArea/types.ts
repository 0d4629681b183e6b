import type {Insets, ViewProps} from 'react-native';

/** Properties that let a small control be touched beside its edges too: `<Pressable {...touchArea(10)} />`. */
export type TouchArea = (room: number | Insets) => Pick<ViewProps, 'hitSlop'>;
