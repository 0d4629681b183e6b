import {useTheme} from '@/theme/useTheme';

const CARD_WIDTH = 160;
const TABLET_CARD_WIDTH = 180;

export const useCardWidth = () => (useTheme().isTablet ? TABLET_CARD_WIDTH : CARD_WIDTH);
