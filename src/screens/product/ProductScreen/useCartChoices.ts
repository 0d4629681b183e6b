/*
 * Gathers the services, voucher and top-up picked for a product and turns them into a cart item.
 * Its own state is returned together with that of useServiceChoices as one object. The two
 * "missing" flags tell which input is still needed; itemFor doesn't check them, so callers must do
 * so first.
 */
import {useState} from 'react';

import {type AfmVoucher, cartItem, type TopUp} from '@/features/cart/addToCart/cartItem';
import type {CatalogProduct} from '@/models/product';

import {useServiceChoices} from './services/useServiceChoices';
import type {ProductFacts} from './useProduct';

/** The options that are added to the cart with the product. They stay selected after adding it. */
export function useCartChoices(product: CatalogProduct | undefined, facts: ProductFacts) {
  const serviceChoices = useServiceChoices(product, facts.isInternalSeller);
  const [isVoucherWanted, setIsVoucherWanted] = useState(false);
  const [voucher, setVoucher] = useState<AfmVoucher>();
  const [topUp, setTopUp] = useState<TopUp>();
  const {fundVoucher, selectedSkus} = serviceChoices;

  return {
    ...serviceChoices,
    isVoucherWanted,
    voucher,
    setVoucher,
    // Also clears the values, so that switching the voucher on again starts without the old ones.
    toggleVoucher: (isWanted: boolean) => {
      setIsVoucherWanted(isWanted);
      if (!isWanted) {
        setVoucher(undefined);
      }
    },
    setTopUp,
    isTopUpMissing: facts.isPrepayProduct && !topUp,
    isVoucherMissing: fundVoucher !== undefined && isVoucherWanted && !voucher,
    // A top-up left in state is passed on for prepaid products alone, and a voucher needs all
    // three of its conditions.
    itemFor: (sku: string, quantity: number) =>
      cartItem({
        sku,
        quantity,
        seller: facts.sellerInfo,
        topUp: facts.isPrepayProduct ? topUp : undefined,
        serviceSkus: selectedSkus,
        voucher:
          fundVoucher && isVoucherWanted && voucher ? {sku: fundVoucher.sku, values: voucher} : undefined,
      }),
  };
}

export type CartChoices = ReturnType<typeof useCartChoices>;
