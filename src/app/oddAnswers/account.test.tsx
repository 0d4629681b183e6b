/*
 * Draws the account, auth, content and store screens from odd answers through the shared
 * `drawFromOddAnswers`. It passes the merged maps of screens and, by route, the parameters with
 * which some of them are opened.
 */
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {ScreenRoutes} from '@/navigation/routes';
import {accountScreens} from '@/screens/account/accountScreens';
import {authScreens} from '@/screens/auth/authScreens';
import {contentScreens} from '@/screens/content/contentScreens';
import {storesScreens} from '@/screens/stores/storesScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(
  {...accountScreens, ...authScreens, ...contentScreens, ...storesScreens},
  {
    [ScreenRoutes.SuccessRegister]: {params: {email: 'ana@example.com'}},
    [ScreenRoutes.RecoverPassword]: {params: {received_token: 'a1'}},
    [ScreenRoutes.ServicesScreen]: {params: {url: 'garantie-extinsa/', serviceType: 'warranty'}},
    [ScreenRoutes.SelectStoreScreen]: {params: {product_sku: 'TVL1002'}},
    [ScreenRoutes.ReservationAuthScreen]: {params: {product_sku: 'TVL1002', store_location_id: 1}},
    [ScreenRoutes.ReservationFormScreen]: {params: {product_sku: 'TVL1002', store_location_id: 1}},
    [ScreenRoutes.MyReservationDetails]: {
      // The id is known only to the shop, so it is asked for when the parameters are needed, not
      // when this file is read. With an empty list of reservations the id is undefined and nothing
      // throws here.
      params: async () => {
        const {data} = await orvikAxiosInstance.get('/oms/reservations?page_no=1');
        return {id: data.reservations[0]?.id};
      },
    },
    [ScreenRoutes.MyAccountStatic]: {params: {title: 'Informatii legale'}},
    [ScreenRoutes.MyAccountStaticInfo]: {params: {title: 'Termeni si conditii', path: 'termeni-conditii'}},
    [ScreenRoutes.WebViewScreen]: {params: {url: 'https://www.velmar.example/ajutor', title: 'Ajutor'}},
  },
);
