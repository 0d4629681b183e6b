/*
 * Hands the home screen and the catalog screens to drawFromOddAnswers. Category screens get a
 * category key as params, while filters and search have an askForMore step, which dispatches a
 * list request or types a search text.
 */
import {fireEvent, screen} from '@testing-library/react-native';

import {ScreenRoutes} from '@/navigation/routes';
import {catalogScreens} from '@/screens/catalog/catalogScreens';
import {HomeScreen} from '@/screens/home/HomeScreen/HomeScreen';
import {getProductsListStart} from '@/state/listing/actions';
import {store} from '@/state/store';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(
  {[ScreenRoutes.Home]: HomeScreen, ...catalogScreens},
  {
    [ScreenRoutes.Products]: {params: {categoryKey: 'telefoane'}},
    [ScreenRoutes.ProductsSubCategories]: {params: {categoryKey: 'electrocasnice-mari'}},
    [ScreenRoutes.ProductFilters]: {
      params: {categoryKey: 'telefoane'},
      // Uses the same key as the params, so the requested list belongs to the category whose
      // filters are open.
      askForMore: () => store.dispatch(getProductsListStart('telefoane', 'category', 1)),
    },
    [ScreenRoutes.SearchScreen]: {
      askForMore: () => fireEvent.changeText(screen.getByTestId('Search/Input'), 'telefon'),
    },
  },
);
