import {DEFAULT_SIZE} from '@/theme/scaling';

/** The `containerStyle` for a menu between cards: it gets their width. */
export const besideCards = {width: 'auto', alignSelf: 'stretch', marginHorizontal: DEFAULT_SIZE} as const;
