import type {ScreenTable} from '@/components/Screen/lazyScreen';

export const cartScreens: ScreenTable = {};
