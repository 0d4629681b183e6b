import {useEffect, useState} from 'react';

import {isMarketplaceSeller} from '@/features/products/model/offers';
import {useRequest} from '@/features/requests/useRequest';
import {useSellers} from '@/features/sellers/useSellers';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {CrossSellTab} from '@/models/product';

import type {Addition} from './showAddedToCart';

const FRESH_FOR = 5 * 60_000; // ms
/** In ms. If the confirmation takes longer, people press the button again. */
const LONGEST_WAIT = 1000;

type CrossSellAnswer = {data?: {cross_sell_tabs?: CrossSellTab[]}};

/**
 * Accessories and, for a marketplace product, the seller. The sheet waits briefly for them, so that its layout doesn't
 * jump.
 */
export function useSheetExtras({sku, seller_id}: Addition) {
  const accessories = useRequest(
    ['cross-sell', sku],
    async () => (await orvikAxiosInstance.get<CrossSellAnswer>(pathOf`/cross-sell/${sku}`)).data,
    {isPublic: true, freshFor: FRESH_FOR},
  );
  const sellers = useSellers(isMarketplaceSeller({id: seller_id}) ? [seller_id] : []);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);
  // A sheet that is open stays open when it takes over the next addition.
  if (!isReady && !accessories.isLoading && !sellers.isLoading) {
    setIsReady(true);
  }

  return {
    isReady,
    accessories: accessories.data?.data?.cross_sell_tabs,
    seller: sellers.data?.find(({id}) => id === seller_id),
  };
}
