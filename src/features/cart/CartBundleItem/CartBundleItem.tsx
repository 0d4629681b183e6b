import {StyleSheet, View} from 'react-native';

import {Subject} from '@/components/Touchable/Subject';
import type {CartLine} from '@/models/cart';
import type {Id} from '@/models/common';
import {SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {BusyLayer} from '../BusyLayer';
import {PackFrame} from './PackFrame';
import {DeleteItem} from '../CartItem/DeleteItem';
import {ProductInfo} from '../CartItem/ProductInfo';
import {CartItemDeliveryEstimate} from '../CartItemDeliveryEstimate/CartItemDeliveryEstimate';
import {AddExtraServices} from '../ExtraServices/AddExtraServices';
import type {CartDeliveryGroup} from '../model/vendorGroups';
import {Quantity} from '../Quantity/Quantity';
import {ZivuzerInfo} from '../SpecialLines/ZivuzerInfo';

/** Products that are bought together at one price, with one quantity for all of them. */
export function CartBundleItem({vendorInfo}: {vendorInfo: CartDeliveryGroup}) {
  const {roles} = useTheme();
  const {bundleInfo: pack, bundleDeliveryEstimate, cartItems} = vendorInfo;
  if (!pack) {
    return null;
  }
  const {id, seller_id, name, base_price, selling_price, quantity} = pack;
  const packRow = {sku: String(id), seller_id, seller_name: name, base_price, selling_price, quantity};

  return (
    <Subject value={pack.name}>
      <View style={styles.delivery}>
        {bundleDeliveryEstimate && <CartItemDeliveryEstimate deliveryEstimate={bundleDeliveryEstimate} />}
        <PackFrame
          products={cartItems}
          renderProduct={product => <PackProduct product={product} packId={id} />}
        >
          <View style={[styles.pack, {borderTopColor: roles.divider}]}>
            <Quantity product={packRow} bundleId={id} />
            <DeleteItem product={packRow} bundleId={id} />
          </View>
          <BusyLayer item={id} />
        </PackFrame>
      </View>
    </Subject>
  );
}

/** Takes `packId` because a pending change of one product's services blocks the whole pack. */
function PackProduct({product, packId}: {product: CartLine; packId: Id}) {
  const topUp = product.additional_data?.zivuzer;
  return (
    <Subject value={product.name}>
      <View style={styles.product}>
        <ProductInfo isBundle product={product} />
        {product.total !== undefined && <Quantity isBundle product={product} />}
        {topUp && <ZivuzerInfo zivuzerInfo={topUp} productId={product.id} />}
        <AddExtraServices product={product} bundleId={packId} />
      </View>
    </Subject>
  );
}

const styles = StyleSheet.create({
  delivery: {gap: SMALL_SIZE},
  product: {gap: SMALL_SIZE},
  pack: {gap: 5, paddingTop: SMALL_SIZE, borderTopWidth: 1},
});
