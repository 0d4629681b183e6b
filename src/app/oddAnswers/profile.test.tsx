/*
 * Hands the profile screens to drawFromOddAnswers, with a short fixed token for the two
 * confirmation screens.
 */
import {ScreenRoutes} from '@/navigation/routes';
import {profileScreens} from '@/screens/profile/profileScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(profileScreens, {
  [ScreenRoutes.TokenConfirmationScreen]: {params: {token: 'a1'}},
  [ScreenRoutes.DeleteConfirmationScreen]: {params: {token: 'a1'}},
});
