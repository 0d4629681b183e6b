/*
 * Romanian texts for buying a gift card and for its details, with the edition's brand put in when
 * the module loads.
 */
import {brandWord} from '../editionWords';

/**
 * The limits of 200 and 5.000 lei are part of the sentences, not insertions, so they have to be
 * kept equal to the limits that are enforced.
 */
export const giftcard = {
  title: 'Card cadou',
  senderDetails: 'Detalii expeditor',
  senderName: 'Nume expeditor',
  receiverMessage: 'Mesaj pentru destinatar',
  receiverDetails: 'Detalii destinatar',
  receiverName: 'Nume destinatar',
  receiverEmail: 'E-mail destinatar',
  receiverEmailConfirm: 'Confirmare e-mail destinatar',
  chooseGiftCardValue: 'Alege valoarea cardului cadou',
  anotherAmount: 'Alta suma',
  gitCardInfo: `Informatii despre Cardul Cadou ${brandWord}`,
  emailsNotEquals: 'E-mailurile nu coincid',
  amountMinValue: 'Valoarea minima este de 200 de Lei',
  amountMaxValue: 'Valoarea maxima este de 5.000 de Lei',
  information: '*Cardul va fi emis pe e-mail in maximum 24 de ore de la plata comenzii.',
  termsTitle: 'Card Cadou Virtual',
  bannerTitle: `Card cadou ${brandWord}`,
} as const;
