import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {CardFrame} from '@/components/Card/CardFrame';
import {Subject} from '@/components/Touchable/Subject';
import {isConsultant} from '@/features/session/staff';
import type {CartLine} from '@/models/cart';
import {getAuthInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {AddAfmVoucher} from '../AfmVoucherForm/AddAfmVoucher';
import {BusyLayer} from '../BusyLayer';
import {DeleteItem} from './DeleteItem';
import {FavouriteItem} from './FavouriteItem';
import {ProductInfo} from './ProductInfo';
import {SaveProductForLaterButton} from './SaveProductForLaterButton';
import {AddExtraServices} from '../ExtraServices/AddExtraServices';
import {cartMessagesOf} from '../messages/cartMessagesOf';
import {ToastCart} from '../messages/ToastCart';
import {productIsFoundation, productIsGiftCard} from '../model/lineKinds';
import {Quantity} from '../Quantity/Quantity';
import {GiftCardInfo} from '../SpecialLines/GiftCardInfo';
import {ZivuzerInfo} from '../SpecialLines/ZivuzerInfo';

interface CartItemProps {
  productItem: CartLine;
  /** Position within its delivery, for analytics. */
  index: number;
  /** Inside a sheet: the product isn't a link, and the quantity has no text field. */
  summaryModal?: boolean;
}

/** A line of the cart with all that can be done to it. */
export function CartItem({productItem, index, summaryModal = false}: CartItemProps) {
  const {roles} = useTheme();
  const {additional_data} = productItem;
  const giftCard = productIsGiftCard(productItem) ? additional_data?.gift_card : undefined;
  // Consultants shop for somebody else, so they have no favourites or saved items.
  const isForClient = isConsultant(useSelector(getAuthInfoState)?.customer);
  const canBeKept = !summaryModal && !isForClient && !giftCard && !productIsFoundation(productItem);

  return (
    <Subject value={productItem.name}>
      <CardFrame style={styles.card}>
        <BusyLayer item={productItem.sku} />
        {cartMessagesOf(productItem).map((message, position) => (
          <ToastCart key={position} message={message} />
        ))}
        <ProductInfo product={productItem} showInStock={false} summaryModal={summaryModal} />
        {giftCard && <GiftCardInfo giftCardInfo={giftCard} />}
        {productItem.total !== undefined && (
          <Quantity product={productItem} showInputSelector={!summaryModal} />
        )}
        {additional_data?.zivuzer && (
          <ZivuzerInfo zivuzerInfo={additional_data.zivuzer} productId={productItem.id} />
        )}
        <View>
          <AddExtraServices product={productItem} />
          <AddAfmVoucher product={productItem} />
          <View style={[styles.actions, {borderTopColor: roles.divider}]}>
            {canBeKept && (
              <>
                <SaveProductForLaterButton product={productItem} />
                <FavouriteItem product={productItem} index={index} />
              </>
            )}
            <DeleteItem product={productItem} />
          </View>
        </View>
      </CardFrame>
    </Subject>
  );
}

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE, paddingBottom: 0},
  actions: {flexDirection: 'row', gap: SMALL_SIZE, borderTopWidth: 1},
});
