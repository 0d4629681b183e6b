import {Fragment, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {ShippingHeader} from '@/features/delivery/ShippingHeader';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {BasketCostCard} from './BasketCostCard';
import {OrderSummaryBundleItem} from './OrderSummaryBundleItem';
import {OrderSummaryItem} from './OrderSummaryItem';
import {getCartInfoGroupedBySellerId, type SellerSectionEntry} from './sellerSections';
import {useCartSellers} from '../CartVendor/useCartSellers';

interface BasketItemVendorsProps {
  /** Renders a line or a promo pack. By default the list is a read-only summary. */
  renderEntry?: (entry: SellerSectionEntry) => ReactNode;
}

const renderSummary = (entry: SellerSectionEntry) =>
  entry.promo ? <OrderSummaryBundleItem bundle={entry.item} /> : <OrderSummaryItem product={entry.item} />;

/** The cart's lines and packs grouped by seller and delivery estimate, with each seller's costs. */
export function BasketItemVendors({renderEntry = renderSummary}: BasketItemVendorsProps) {
  const cartInfo = useSelector(getCartInfoState);
  const planned = cartInfo.cart?.planned_shipping;
  const sections = getCartInfoGroupedBySellerId(cartInfo, useCartSellers());

  return (
    <View style={styles.sections}>
      {sections.map(({seller, deliveries}) => (
        <View key={seller.id} style={styles.section}>
          <Text variant="heading" accessibilityRole="header" style={styles.inset}>
            Produse vandute de {seller.name}
          </Text>
          {!!planned?.delivery_date && (
            <View style={styles.inset}>
              <ShippingHeader plannedShippingData={planned} />
            </View>
          )}
          {deliveries.map(({days, entries}) => (
            <View key={days} style={styles.delivery}>
              {!planned?.delivery_date && !!days && (
                <View style={styles.inset}>
                  <DeliveryHeader entry={entries[0]} />
                </View>
              )}
              {entries.map(entry => (
                <Fragment key={entry.key}>{renderEntry(entry)}</Fragment>
              ))}
            </View>
          ))}
          <BasketCostCard sellerId={seller.id} />
        </View>
      ))}
    </View>
  );
}

/** Entries with the same number of days share the first one's estimate. */
const DeliveryHeader = ({entry: {estimate, item}}: {entry: SellerSectionEntry}) => (
  <ShippingHeader
    carrier={estimate.carrier}
    region={estimate.deliver_from_region}
    deliverToLocality={estimate.deliver_to_locality}
    deliveryDays={estimate.estimated_delivery_days}
    estimatedDeliveryDaysNumber={estimate.estimated_delivery_days_number}
    disabled={Boolean(item.disabled)}
  />
);

const styles = StyleSheet.create({
  sections: {gap: MEDIUM_SIZE},
  section: {gap: DEFAULT_SIZE},
  inset: {paddingHorizontal: DEFAULT_SIZE},
  delivery: {gap: SMALL_SIZE},
});
