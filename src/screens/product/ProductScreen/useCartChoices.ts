import {useState} from 'react';

import {type AfmVoucher, cartItem, type TopUp} from '@/features/product/addToCart/cartItem';
import type {ProductFacts} from '@/features/product/model/useProduct';
import {useServiceChoices} from '@/features/product/services/useServiceChoices';
import type {CatalogProduct} from '@/models/product';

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
    toggleVoucher: (isWanted: boolean) => {
      setIsVoucherWanted(isWanted);
      if (!isWanted) {
        setVoucher(undefined);
      }
    },
    setTopUp,
    isTopUpMissing: facts.isPrepayProduct && !topUp,
    isVoucherMissing: fundVoucher !== undefined && isVoucherWanted && !voucher,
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
