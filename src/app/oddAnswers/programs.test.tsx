/*
 * Hands the program screens to drawFromOddAnswers, with settings for the comparison, favourites,
 * open-box and buy-back screens among them. Some settings supply params, and others are askForMore
 * steps that dispatch a request or act on the drawn screen.
 */
import {fireEvent, screen} from '@testing-library/react-native';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {ScreenRoutes} from '@/navigation/routes';
import {programsScreens} from '@/screens/programs/programsScreens';
import {store} from '@/state/store';
import {getWishlistStart} from '@/state/wishlist/actions';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(programsScreens, {
  [ScreenRoutes.CompareScreen]: {params: {productSKU: 'MSR1001'}},
  [ScreenRoutes.Favourites]: {askForMore: () => store.dispatch(getWishlistStart())},
  [ScreenRoutes.ResealedListingScreen]: {
    // Without a list of categories there is nothing to open.
    askForMore: () => screen.queryAllByTestId('Resealed/Categories').forEach(link => fireEvent.press(link)),
  },
  [ScreenRoutes.BuyBackScreen]: {
    askForMore: () => {
      // Throws if there is no such button, so the buy-back screen has to offer one.
      fireEvent.press(screen.getAllByTestId('BuyBack/Open')[0]);
      // Looked up after the press, so that fields which the press brings in are found too. With no
      // fields, nothing is typed.
      screen.queryAllByTestId('BuyBack/Search').forEach(field => fireEvent.changeText(field, 'a'));
    },
  },
  [ScreenRoutes.ResealedProductsScreen]: {
    params: async () => ({
      allResealedProducts: (await orvikAxiosInstance.get('catalog/product/ULT1001')).data.product.resealed,
    }),
  },
});
