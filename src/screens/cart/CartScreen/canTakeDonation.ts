import {editionConfig} from '@/config/editionConfig';
import {holdsGiftCard, isCartEmpty} from '@/features/cart/model/cartContents';
import type {Cart} from '@/models/cart';

/** Whether a donation can be added: not if the cart already contains one, and not with a gift card. */
export const canTakeDonation = (cart: Cart | null): boolean =>
  editionConfig.featureFlags.cartVelmarFoundation &&
  !isCartEmpty(cart) &&
  !cart?.donation &&
  Boolean(cart?.donation_options?.sums.length) &&
  !holdsGiftCard(cart);
