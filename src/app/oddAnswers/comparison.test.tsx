/*
 * Hands the comparison screens to drawFromOddAnswers and opens CompareScreen with a product's SKU.
 */
import {ScreenRoutes} from '@/navigation/routes';
import {comparisonScreens} from '@/screens/comparison/comparisonScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(comparisonScreens, {
  [ScreenRoutes.CompareScreen]: {params: {productSKU: 'MSR1001'}},
});
