import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const comparisonScreens = {
  [ScreenRoutes.CompareScreen]: lazyScreen(
    async () => (await import('./CompareScreen/CompareScreen')).CompareScreen,
  ),
} satisfies ScreenTable;
