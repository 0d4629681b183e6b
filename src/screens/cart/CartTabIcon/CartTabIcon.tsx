import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {BadgedTabIcon} from '@/components/BadgedTabIcon/BadgedTabIcon';
import {getCartInfoState} from '@/state/selectors';
import {getCartItemsCount} from '@/utils/cart';

type CartTabIconProps = {focused: boolean; isKelda: boolean};

/** Counts the pieces of the loaded cart; before that, what the shop says the cart holds. */
export function CartTabIcon({focused, isKelda}: CartTabIconProps) {
  const cartInfo = useSelector(getCartInfoState);
  const count = cartInfo.cart ? getCartItemsCount(cartInfo) : cartInfo.cartCount;
  return <BadgedTabIcon icon={Icons.ShopCart} count={count ?? 0} focused={focused} isKelda={isKelda} />;
}
