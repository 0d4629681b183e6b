import {useIsFocused} from '@react-navigation/native';
import {useSelector} from 'react-redux';

import {StockStatusEnum} from '@/constants/enums';
import {addressesKey, loadAddresses} from '@/features/addresses/addressRequests';
import {useRequest} from '@/features/requests/useRequest';
import type {CatalogProduct} from '@/models/product';
import {getAuthInfoState, getCartInfoState} from '@/state/selectors';

import type {ProductDelivery} from './DeliveryLines';
import {DEFAULT_LOCALITY, requestEstimate, localityOf, requestShippingTax} from '../productRequests';
import type {ProductFacts} from '../useProduct';

/** The delivery locality; undefined while it loads. */
function useLocality(isNeeded: boolean) {
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  const cartAddress = useSelector(getCartInfoState).cart?.shipping_address;
  const saved = useRequest(addressesKey, loadAddresses, {
    isEnabled: isNeeded && isSignedIn && !cartAddress,
  });
  if (!isSignedIn) {
    return {locality: DEFAULT_LOCALITY, isLoading: false};
  }
  return cartAddress
    ? {locality: {region: cartAddress.region, city: cartAddress.city}, isLoading: false}
    : {locality: saved.data && localityOf(saved.data), isLoading: saved.isLoading};
}

/** Arrival and costs of a delivery. Requested again whenever the page gets the focus. */
export function useProductDelivery(product: CatalogProduct | undefined, facts: ProductFacts) {
  const isFocused = useIsFocused();
  const isDeliverable =
    product !== undefined &&
    !facts.isPrepayProduct &&
    !facts.isVirtualProduct &&
    facts.productStockStatus !== StockStatusEnum.outOfStock &&
    facts.productStockStatus !== StockStatusEnum.inSomeStores;
  const isNeeded = isFocused && isDeliverable;
  const {locality, isLoading} = useLocality(isNeeded);
  const {sellerInfo} = facts;
  const sku = product?.sku;

  const estimate = useRequest(
    ['delivery estimate', sku, locality, sellerInfo?.id],
    () => requestEstimate(sku!, locality!, sellerInfo),
    {isEnabled: isNeeded && locality !== undefined},
  );
  const tax = useRequest(
    ['shipping tax', sku, locality, sellerInfo?.id],
    () => requestShippingTax(product!, locality!, sellerInfo!),
    {isEnabled: isNeeded && locality !== undefined && sellerInfo !== undefined},
  );

  const isWaiting = product === undefined || (isNeeded && isLoading);
  const delivery: ProductDelivery = {
    estimate: estimate.data ?? undefined,
    isEstimateLoading: isWaiting || estimate.isLoading,
    shippingCost: tax.data?.tax_total,
    freeShipping: tax.data?.has_freeshipping_promo ?? false,
    isCostLoading: isWaiting || tax.isLoading,
  };
  return {delivery, sgrTax: tax.data?.sgr_tax?.value};
}
