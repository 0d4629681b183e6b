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
    [ScreenRoutes.WebViewScreen]: {params: {url: 'https://www.velmar.example/ajutor', title: 'Ajutor'}},
  },
);
