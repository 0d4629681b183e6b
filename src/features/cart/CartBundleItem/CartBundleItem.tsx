import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {CartLine} from '@/models/cart';
import type {Id} from '@/models/common';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {BusyLayer} from '../BusyLayer';
import {DeleteItem} from '../CartItem/DeleteItem';
import {ProductInfo} from '../CartItem/ProductInfo';
import {CartItemDeliveryEstimate} from '../CartItemDeliveryEstimate/CartItemDeliveryEstimate';
import {AddExtraServices} from '../ExtraServices/AddExtraServices';
import {Quantity} from '../Quantity/Quantity';
import {ZivuzerInfo} from '../SpecialLines/ZivuzerInfo';
import type {CartDeliveryGroup} from '../vendorGroups';

/** Products that are bought together at one price, with one quantity for all of them. */
export function CartBundleItem({vendorInfo}: {vendorInfo: CartDeliveryGroup}) {
  const {colors, roles} = useTheme();
  const {bundleInfo: pack, bundleDeliveryEstimate, cartItems} = vendorInfo;
  if (!pack) {
    return null;
  }
  const {id, seller_id, name, base_price, selling_price, quantity} = pack;
  const packRow = {sku: String(id), seller_id, seller_name: name, base_price, selling_price, quantity};

  return (
    <View style={styles.delivery}>
      {bundleDeliveryEstimate && <CartItemDeliveryEstimate deliveryEstimate={bundleDeliveryEstimate} />}
      <View>
        <View style={[styles.badge, {backgroundColor: colors.green}]}>
          <Text variant="captionLabel" style={styles.badgeText}>
            {t('basket:product:promoPackTitle')}
          </Text>
        </View>
        <View style={[styles.frame, {borderColor: colors.green, backgroundColor: roles.surface}]}>
          <BusyLayer item={id} />
          {cartItems.map((product, position) => (
            <Fragment key={product.id}>
              {position > 0 && <Plus />}
              <PackProduct product={product} packId={id} />
            </Fragment>
          ))}
          <View style={[styles.pack, {borderTopColor: roles.divider}]}>
            <Quantity product={packRow} bundleId={id} />
            <DeleteItem product={packRow} bundleId={id} />
          </View>
        </View>
      </View>
    </View>
  );
}

/** Its services keep the whole pack busy. */
function PackProduct({product, packId}: {product: CartLine; packId: Id}) {
  const topUp = product.additional_data?.zivuzer;
  return (
    <View style={styles.product}>
      <ProductInfo isBundle product={product} />
      {product.total !== undefined && <Quantity isBundle product={product} />}
      {topUp && <ZivuzerInfo zivuzerInfo={topUp} productId={product.id} />}
      <AddExtraServices product={product} bundleId={packId} />
    </View>
  );
}

function Plus() {
  const {colors, roles} = useTheme();
  return (
    <View aria-hidden style={styles.plus}>
      <View style={[styles.rule, {backgroundColor: roles.divider}]} />
      <View style={[styles.mark, {borderColor: roles.divider, backgroundColor: roles.surface}]}>
        <VMIconFont name="plus" size={14} color={colors.primaryColor} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  delivery: {gap: SMALL_SIZE},
  badge: {
    alignSelf: 'flex-start',
    marginLeft: DEFAULT_SIZE,
    paddingVertical: 4,
    paddingHorizontal: SMALL_SIZE,
    borderTopRightRadius: 6,
  },
  badgeText: {color: themeStyles.white},
  frame: {
    gap: SMALL_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    padding: DEFAULT_SIZE,
    paddingBottom: 5,
    borderWidth: 1,
    ...leafCorners,
  },
  product: {gap: SMALL_SIZE},
  plus: {height: 24, alignItems: 'center', justifyContent: 'center'},
  rule: {...StyleSheet.absoluteFill, top: 12, height: 1},
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
  pack: {gap: 5, paddingTop: SMALL_SIZE, borderTopWidth: 1},
});
