import {Fragment, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {useCartSellers} from './useCartSellers';
import {type CartDeliveryGroup, getCartInfoGroupedByVendor} from '../model/vendorGroups';
import {CartSubTotal} from '../totals/CartSubTotal';

interface SellerGroupsProps {
  renderDelivery: (delivery: CartDeliveryGroup) => ReactNode;
}

/** The cart by seller: what each one delivers and, where there are several, what it costs. */
export function SellerGroups({renderDelivery}: SellerGroupsProps) {
  const cartInfo = useSelector(getCartInfoState);
  const sellers = useCartSellers();
  return (
    <View style={styles.groups}>
      {getCartInfoGroupedByVendor(cartInfo, sellers).map(({vendorInfo: {id, name}, deliveries}) => (
        <View key={id} style={styles.group}>
          <Text variant="heading" accessibilityRole="header" style={styles.title}>
            Produse vandute de {name}
          </Text>
          {deliveries.map(delivery => (
            <Fragment key={String(delivery.bundleInfo?.id ?? delivery.key)}>
              {renderDelivery(delivery)}
            </Fragment>
          ))}
          {sellers.length > 1 && <CartSubTotal sellerId={id} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  groups: {gap: MEDIUM_SIZE},
  group: {gap: DEFAULT_SIZE},
  title: {paddingHorizontal: DEFAULT_SIZE},
});
