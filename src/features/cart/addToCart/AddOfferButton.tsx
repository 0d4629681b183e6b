import type {AddedProduct, AdditionReport} from '../changes/addProduct';
import {useAddToCart} from '../useAddToCart';
import {CartIconButton} from './CartIconButton';

interface AddOfferButtonProps {
  product: AddedProduct;
  /** Without it analytics isn't told of the addition. */
  report?: AdditionReport;
  label: string;
  isForSale?: boolean;
  testID: string;
  /** Shows the app-wide loader meanwhile. */
  withLoader?: boolean;
}

/** Puts an offer into the cart and opens the sheet that confirms it. */
export function AddOfferButton({product, report, withLoader, ...button}: AddOfferButtonProps) {
  const {addToCart, isAdding} = useAddToCart({withLoader});
  return (
    <CartIconButton
      isAdding={isAdding(product.sku)}
      onPress={() => void addToCart(product, report)}
      {...button}
    />
  );
}
