import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {isBrought} from '@/features/cart/model/cartContents';
import {CartItemDeliveryEstimate} from '@/features/cart/CartItemDeliveryEstimate/CartItemDeliveryEstimate';
import {CartSubTotal} from '@/features/cart/totals/CartSubTotal';
import {useCartVendors} from '@/features/cart/CartVendor/useCartVendors';
import type {CartDeliveryGroup} from '@/features/cart/model/vendorGroups';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {CartSummaryBundleItem} from './CartSummaryBundleItem';
import {CartSummaryItem} from './CartSummaryItem';

/** What is ordered, by seller, in it by delivery. */
export function SummaryProducts() {
  const {sellerIds, groups} = useCartVendors();
  return (
    <View testID="Summary/Products" style={styles.groups}>
      {groups.map(({vendorInfo: {id, name}, deliveries}) => (
        <View key={id} style={styles.group}>
          <Text variant="heading" accessibilityRole="header" style={styles.title}>
            Produse vandute de {name}
          </Text>
          {deliveries.map(delivery => (
            <Delivery key={String(delivery.bundleInfo?.id ?? delivery.key)} delivery={delivery} />
          ))}
          {sellerIds.length > 1 && <CartSubTotal sellerId={id} />}
        </View>
      ))}
    </View>
  );
}

function Delivery({delivery}: {delivery: CartDeliveryGroup}) {
  const {cart} = useSelector(getCartInfoState);
  return (
    <View style={styles.delivery}>
      {isBrought(cart) && <CartItemDeliveryEstimate deliveryEstimate={delivery.estimatedDelivery} />}
      {delivery.bundleInfo ? (
        <CartSummaryBundleItem cartItems={delivery.cartItems} pack={delivery.bundleInfo} />
      ) : (
        delivery.cartItems.map(line => <CartSummaryItem key={line.id} productItem={line} />)
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  groups: {gap: MEDIUM_SIZE},
  group: {gap: DEFAULT_SIZE},
  title: {paddingHorizontal: DEFAULT_SIZE},
  delivery: {gap: SMALL_SIZE},
});
