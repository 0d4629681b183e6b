import {useState} from 'react';

import {showAddedToCart} from '@/features/cart/AddSheetContentV2/showAddedToCart';
import {type AddedProduct, addProduct} from '@/features/cart/changes/addProduct';

import {CartIconButton} from './CartIconButton';

interface AddOfferButtonProps {
  product: AddedProduct;
  /** For analytics. Without it the addition isn't reported. */
  report?: Parameters<typeof addProduct>[1];
  label: string;
  isForSale?: boolean;
  testID: string;
}

/** Puts an offer into the cart and opens the sheet that confirms it. */
export function AddOfferButton({product, report, ...button}: AddOfferButtonProps) {
  const [isAdding, setIsAdding] = useState(false);

  const add = async () => {
    setIsAdding(true);
    const answer = await addProduct(product, report);
    setIsAdding(false);
    if (answer) {
      showAddedToCart(product);
    }
  };

  return <CartIconButton isAdding={isAdding} onPress={() => void add()} {...button} />;
}
