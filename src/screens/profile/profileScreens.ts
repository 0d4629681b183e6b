import type {ScreenTable} from '@/components/Screen/lazyScreen';

export const profileScreens: ScreenTable = {};
