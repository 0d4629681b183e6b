import type {ScreenTable} from '@/components/Screen/lazyScreen';

export const checkoutScreens: ScreenTable = {};
