import {DEFAULT_SIZE} from '@/theme/scaling';

/** `containerStyle` of a menu that stands among cards: as wide as they are. */
export const besideCards = {width: 'auto', alignSelf: 'stretch', marginHorizontal: DEFAULT_SIZE} as const;
