/*
 * Draws the card of one ordinary cart line and joins the parts that act on it: product, top-up
 * phone, quantity, services and trade-in vouchers. The line's child_items are split by category,
 * with buyback entries shown as vouchers and the rest as bought services. Deletions are passed up
 * through onDelete as functions, so the parent decides when they run.
 */
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {AddAfmVoucher} from '@/features/cart/AfmVoucherForm/AddAfmVoucher';
import {deleteService} from '@/features/cart/changes/lineServices';
import type {SellerSectionEntry} from '@/features/cart/older/sellerSections';
import {TradeIn} from '@/features/cart/summary/TradeIn';
import type {CartServiceLine} from '@/models/cart';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {AddServices} from './AddServices';
import {BasketProduct} from './BasketProduct';
import {BasketQuantity} from './BasketQuantity';
import {BoughtServices} from './BoughtServices';
import {deletionOf, type Deletion} from './deletion';
import {isDirectTopUp} from './lineFacts';
import {TopUpPhoneForm} from './TopUpPhoneForm';

interface BasketLineProps {
  /**
   * Only entries with promo false fit here; packs are drawn by BasketPack.
   */
  entry: Extract<SellerSectionEntry, {promo: false}>;
  /** Asks the shopper first. */
  onDelete: (deletion: Deletion) => void;
}

/**
 * Gives -1, 1 or 0 by plain string comparison, so "a" comes before "b" and services of the same
 * category keep their order.
 */
const byCategory = (one: CartServiceLine, other: CartServiceLine) =>
  one.category < other.category ? -1 : Number(one.category > other.category);

/** A line of the cart with all that can be done to it. */
export function BasketLine({entry, onDelete}: BasketLineProps) {
  const {colors} = useTheme();
  const {item: line} = entry;
  // A line without child_items counts as having bought nothing. A total of 0 still shows the
  // quantity control, as only an undefined total hides it.
  const {id, sku, seller_id, name, total, additional_data, child_items: bought = []} = line;
  // A top-up line never lists bought services, and the phone form appears only if isDirectTopUp
  // accepts the entry.
  const topUp = additional_data?.zivuzer;
  // The filter makes a new array, so sorting does not reorder the line's own child_items, which
  // sort would otherwise change in place.
  const services = bought.filter(({category}) => category !== 'buyback').sort(byCategory);
  // Shared by the product's delete button and the quantity control, so both ask for the same
  // deletion. A voucher's remove icon instead passes a deletion of that one service, named by the
  // line's id and the voucher's sku.
  const deleteLine = () => onDelete(deletionOf(entry));

  return (
    <CardFrame style={styles.card}>
      <BasketProduct line={line} onDelete={deleteLine} />
      {isDirectTopUp(topUp) && <TopUpPhoneForm itemId={id} phoneNumber={topUp.phone_number} />}
      {total !== undefined && <BasketQuantity entry={entry} onDelete={deleteLine} />}
      <View>
        <AddServices line={line} />
        <AddAfmVoucher product={line} />
        {bought
          .filter(({category}) => category === 'buyback')
          .map(voucher => (
            <View key={voucher.sku} style={styles.voucher}>
              <TradeIn voucher={voucher} productName={name}>
                <VMIconFont
                  name="remove-circle"
                  color={colors.primaryColor}
                  label={`Sterge ${voucher.name}`}
                  onPress={() => onDelete(() => deleteService(id, voucher.sku, seller_id, sku))}
                />
              </TradeIn>
            </View>
          ))}
        {!topUp && <BoughtServices line={line} services={services} />}
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE, paddingBottom: 6},
  voucher: {paddingVertical: SMALL_SIZE},
});
