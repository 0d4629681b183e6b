/*
 * Hands the trade-in screens to drawFromOddAnswers. For BuyBackScreen it presses the first open
 * button and then types a letter into each search field found.
 */
import {fireEvent, screen} from '@testing-library/react-native';

import {ScreenRoutes} from '@/navigation/routes';
import {tradeInScreens} from '@/screens/tradeIn/tradeInScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(tradeInScreens, {
  [ScreenRoutes.BuyBackScreen]: {
    askForMore: () => {
      fireEvent.press(screen.getAllByTestId('BuyBack/Open')[0]);
      screen.queryAllByTestId('BuyBack/Search').forEach(field => fireEvent.changeText(field, 'a'));
    },
  },
});
