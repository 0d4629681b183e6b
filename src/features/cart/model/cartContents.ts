import {GIFT_CARD_SKU} from '@/constants/constants';
import type {Cart, CartBundle, CartLine, CartServiceLine} from '@/models/cart';
import {asList} from '@/utils/lenient';

const FUND_VOUCHER_SKU = 'BYBRABLAAFM';

export const linesOf = (cart: Cart | null | undefined): CartLine[] => Object.values(cart?.cart_items ?? {});
export const packsOf = (cart: Cart | null | undefined): CartBundle[] =>
  Object.values(cart?.bundle_items ?? {});

/** Contains neither lines nor packs. */
export const isCartEmpty = (cart: Cart | null | undefined): boolean =>
  linesOf(cart).length === 0 && packsOf(cart).length === 0;

/** A gift card must be ordered alone. */
export const holdsGiftCard = (cart: Cart | null | undefined): boolean =>
  linesOf(cart).some(({sku}) => sku === GIFT_CARD_SKU);

/** Nothing is delivered: a single top-up, or virtual goods only. */
export const isVirtualCart = (cart: Cart | null | undefined): boolean => {
  const [line, ...others] = linesOf(cart);
  const isSingle = others.length === 0 && packsOf(cart).length === 0;
  return Boolean(cart?.virtual) || (isSingle && Boolean(line?.additional_data?.zivuzer));
};

/** Store pickups have no carrier. */
export const isBrought = (cart: Cart | null | undefined): boolean =>
  cart?.shipping_method === 'internal' || cart?.shipping_method === 'abroad_delivery';

/** The services of all products, also of those in promo packs. */
const servicesOf = (cart: Cart | null | undefined): CartServiceLine[] =>
  [...linesOf(cart), ...packsOf(cart).flatMap(({products}) => asList<CartLine>(products))].flatMap(
    ({child_items}) => asList<CartServiceLine>(child_items),
  );

/** Whether a product, be it one of a promo pack, has been given a voucher of the environment fund. */
export const cartHasFundVoucher = (cart: Cart | null | undefined): boolean =>
  servicesOf(cart).some(({sku}) => sku === FUND_VOUCHER_SKU);

/** The codes of those vouchers. Each is issued to one person. */
export const fundVoucherCodes = (cart: Cart | null | undefined): string[] =>
  servicesOf(cart).flatMap(({additional_data}) => additional_data?.afm?.voucher_code ?? []);

/** A cart with an unavailable product can't be ordered. */
export const hasUnavailableProduct = (cart: Cart | null | undefined): boolean =>
  [...linesOf(cart), ...packsOf(cart)].some(({disabled}) => Boolean(disabled));
