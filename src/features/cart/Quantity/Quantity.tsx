import type {CartLine} from '@/models/cart';
import type {Id} from '@/models/common';

import {type CountedItem, QuantityRow} from './QuantityRow';
import {QuantitySelector} from './QuantitySelector';
import {setQuantity, stepQuantity} from '../changes/quantity';
import {stockCode} from '../model/stockCode';

interface QuantityProps {
  product: CountedItem & Pick<CartLine, 'sku' | 'seller_id'>;
  /** Given for a whole promo pack. */
  bundleId?: Id;
  /** One of the products of a promo pack, which has a price only. */
  isBundle?: boolean;
  showInputSelector?: boolean;
}

/** How many pieces there are of a line, and what they cost together. */
export function Quantity({product, bundleId, isBundle = false, showInputSelector}: QuantityProps) {
  const {sku, seller_id, quantity = 0} = product;
  const item = {sku, seller_id, bundleId};
  return (
    <QuantityRow product={product} isPack={bundleId !== undefined}>
      {!isBundle && (
        <QuantitySelector
          quantity={quantity}
          isSoldOut={stockCode(product) === 0}
          showInputSelector={showInputSelector}
          onStep={step => void stepQuantity(item, step)}
          onType={typed => void setQuantity(item, typed)}
        />
      )}
    </QuantityRow>
  );
}
