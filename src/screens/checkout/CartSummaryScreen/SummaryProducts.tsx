/*
 * Lists what is being ordered. SellerGroups does the grouping and hands each delivery to the
 * renderer given here, which draws an optional estimate and then either one bundle or the separate
 * lines.
 */
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {CartItemDeliveryEstimate} from '@/features/cart/CartItemDeliveryEstimate/CartItemDeliveryEstimate';
import {SellerGroups} from '@/features/cart/CartVendor/SellerGroups';
import {isBrought} from '@/features/cart/model/cartContents';
import type {CartDeliveryGroup} from '@/features/cart/model/vendorGroups';
import {getCartInfoState} from '@/state/selectors';
import {SMALL_SIZE} from '@/theme/scaling';

import {CartSummaryBundleItem} from './CartSummaryBundleItem';
import {CartSummaryItem} from './CartSummaryItem';

/** The ordered products, by seller. */
export const SummaryProducts = () => (
  <View testID="Summary/Products">
    <SellerGroups renderDelivery={delivery => <Delivery delivery={delivery} />} />
  </View>
);

/**
 * bundleInfo takes precedence: if it is set, cartItems aren't drawn one by one. Whether an
 * estimate appears depends on the whole cart and not on the delivery, so the deliveries of one
 * cart are treated alike.
 */
function Delivery({delivery}: {delivery: CartDeliveryGroup}) {
  const {cart} = useSelector(getCartInfoState);
  return (
    <View style={styles.delivery}>
      {isBrought(cart) && <CartItemDeliveryEstimate deliveryEstimate={delivery.estimatedDelivery} />}
      {delivery.bundleInfo ? (
        <CartSummaryBundleItem pack={delivery.bundleInfo} />
      ) : (
        delivery.cartItems.map(line => <CartSummaryItem key={line.id} productItem={line} />)
      )}
    </View>
  );
}

const styles = StyleSheet.create({delivery: {gap: SMALL_SIZE}});
