/*
 * Hands the open-box screens to drawFromOddAnswers. The listing is taken further by pressing its
 * category links, while the products screen gets a list fetched beforehand.
 */
import {fireEvent, screen} from '@testing-library/react-native';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {ScreenRoutes} from '@/navigation/routes';
import {openBoxScreens} from '@/screens/openBox/openBoxScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(openBoxScreens, {
  [ScreenRoutes.ResealedListingScreen]: {
    // Without a list of categories there is nothing to open.
    askForMore: () => screen.queryAllByTestId('Resealed/Categories').forEach(link => fireEvent.press(link)),
  },
  [ScreenRoutes.ResealedProductsScreen]: {
    // The param is the list itself, not a SKU, so the product has to be fetched before the screen
    // opens.
    params: async () => ({
      allResealedProducts: (await orvikAxiosInstance.get('catalog/product/ULT1001')).data.product.resealed,
    }),
  },
});
