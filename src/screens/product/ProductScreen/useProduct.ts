/*
 * Derives the seller, stock, flags and open-box offers of a product from its store entry. It keeps
 * no state, so the values are computed anew on each call, and resealedOffers is a new array each
 * time. Without an entry, the lists are empty and the stock status is out of stock.
 */
import {VIRTUAL_PRODUCT_TYPE_ID, VIRTUAL_SERVICE_IDS, ZIVUZER_PRODUCT_TYPE_ID} from '@/constants/constants';
import {StockStatusEnum} from '@/constants/enums';
import {isInternalOffer, mainOfferOf} from '@/features/products/model/offers';
import type {ProductInfoEntry} from '@/state/product/types';

import {cheapestFirst, resealedSummary} from './resealed/resealedOffers';

export type ProductFacts = ReturnType<typeof useProduct>;

/** Derived data of the page's product. Also works while it is still undefined. */
export function useProduct(entry: ProductInfoEntry | undefined) {
  const product = entry?.product;
  // The first offer supplies the stock status, and the rest count as other offers: three offers
  // give 2, and an empty list gives 0 instead of -1.
  const offers = product?.offers ?? [];
  const sellerInfo = mainOfferOf(product)?.seller;
  // Sorted before it reaches resealedSummary, which takes the first offer's price as the lowest.
  const resealedOffers = cheapestFirst(product?.resealed);
  const isSpecialCampaignSellers = product?.in_special_campaign_sellers ?? [];
  return {
    isVirtualService: VIRTUAL_SERVICE_IDS.includes(Number(product?.attribute_set_id)),
    outOfCatalog: product?.is_eol === 1,
    sellerInfo,
    isInternalSeller: isInternalOffer(sellerInfo),
    productStockStatus: offers[0]?.stock?.status ?? StockStatusEnum.outOfStock,
    isPrepayProduct: product?.type_id === ZIVUZER_PRODUCT_TYPE_ID,
    isVirtualProduct: product?.type_id === VIRTUAL_PRODUCT_TYPE_ID,
    otherOffersProductsNumber: Math.max(offers.length - 1, 0),
    isSpecialCampaignSellers,
    isSpecialCampaign: sellerInfo !== undefined && isSpecialCampaignSellers.includes(sellerInfo.id),
    hasPricePerPackage: product?.price_visibility === 'PerFactor',
    /** Sorted by price. */
    resealedOffers,
    resealedInfoText: resealedSummary(resealedOffers),
  };
}
