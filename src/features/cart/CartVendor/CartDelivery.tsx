import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import type {CartLine} from '@/models/cart';
import {getCartInfoState} from '@/state/selectors';
import {SMALL_SIZE} from '@/theme/scaling';

import {CartBundleItem} from '../CartBundleItem/CartBundleItem';
import {CartItem} from '../CartItem/CartItem';
import {CartItemDeliveryEstimate} from '../CartItemDeliveryEstimate/CartItemDeliveryEstimate';
import {isBrought} from '../model/cartContents';
import type {CartDeliveryGroup} from '../model/vendorGroups';

interface CartDeliveryProps {
  delivery: CartDeliveryGroup;
  /** Renders only this line. */
  onlyLine?: CartLine;
}

/** One delivery: its arrival and its lines, or a promo pack. */
export function CartDelivery({delivery, onlyLine}: CartDeliveryProps) {
  const {cart} = useSelector(getCartInfoState);
  if (delivery.promoBundle) {
    return <CartBundleItem vendorInfo={delivery} />;
  }
  return (
    <View style={styles.lines}>
      {isBrought(cart) && <CartItemDeliveryEstimate deliveryEstimate={delivery.estimatedDelivery} />}
      {delivery.cartItems.map(
        (line, position) =>
          (!onlyLine || onlyLine.id === line.id) && (
            <CartItem
              key={line.id}
              productItem={line}
              index={position}
              summaryModal={onlyLine !== undefined}
            />
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({lines: {gap: SMALL_SIZE}});
