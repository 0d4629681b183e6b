import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {BadgedTabIcon} from '@/components/BadgedTabIcon/BadgedTabIcon';
import {getCartInfoState} from '@/state/selectors';
import {getCartItemsCount} from '@/utils/cart';

/** The number of pieces in the cart; until the cart has loaded, the count from the backend. */
export function CartTabIcon({focused}: {focused: boolean}) {
  const cartInfo = useSelector(getCartInfoState);
  const count = cartInfo.cart ? getCartItemsCount(cartInfo) : cartInfo.cartCount;
  return <BadgedTabIcon icon={Icons.ShopCart} count={count ?? 0} focused={focused} />;
}
