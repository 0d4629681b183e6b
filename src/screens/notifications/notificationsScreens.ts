import type {ScreenTable} from '@/components/Screen/lazyScreen';

export const notificationsScreens: ScreenTable = {};
