/*
 * Hands the contact screens to drawFromOddAnswers with no settings for single screens.
 */
import {contactScreens} from '@/screens/contact/contactScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(contactScreens, {});
