/*
 * Hands the gift card screens to drawFromOddAnswers without a second argument.
 */
import {giftCardScreens} from '@/screens/giftCard/giftCardScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(giftCardScreens);
