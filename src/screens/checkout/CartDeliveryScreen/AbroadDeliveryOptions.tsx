/*
 * Shows the carriers for a delivery abroad as radio rows and hands the pressed offer back to the
 * caller. The list keeps no choice of its own: a row is ticked by comparing its offer with the
 * caller's selection, so a press shows only once the caller passes the new one. A row leaves out
 * the name, price or arrival that its offer lacks.
 */
import {StyleSheet, View} from 'react-native';

import {RadioMark} from '@/components/form/RadioMark';
import {Touchable} from '@/components/Touchable/Touchable';
import type {CarrierOffer} from '@/models/cart';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {readDate} from '@/utils/readDate';

interface AbroadDeliveryOptionsProps {
  values: CarrierOffer[] | undefined;
  /**
   * Matched by `productName` alone, so an offer kept from earlier at 90 still ticks the carrier of
   * that name that now costs 99.
   */
  selectedValue: CarrierOffer | undefined;
  onSelectValue: (offer: CarrierOffer) => void;
}

/** The carriers for a delivery abroad, with price and arrival. */
export function AbroadDeliveryOptions({values, selectedValue, onSelectValue}: AbroadDeliveryOptionsProps) {
  const {roles} = useTheme();
  // An undefined or empty list renders nothing, not even the heading, so a caller can hide the
  // carriers by passing undefined.
  return values?.length ? (
    <View role="radiogroup" style={[styles.options, {borderTopColor: roles.divider}]}>
      <Text variant="label">Selecteaza optiunea de livrare externa</Text>
      {values.map((offer, position) => (
        <CarrierRow
          key={position}
          offer={offer}
          isChecked={offer.productName === selectedValue?.productName}
          onPress={() => onSelectValue(offer)}
        />
      ))}
    </View>
  ) : null;
}

interface CarrierRowProps {
  offer: CarrierOffer;
  isChecked: boolean;
  onPress: () => void;
}

function CarrierRow({offer, isChecked, onPress}: CarrierRowProps) {
  const {productName, price, deliveryCapabilities} = offer;
  const arrival = formatArrival(deliveryCapabilities?.estimatedDeliveryDateAndTime);
  return (
    <Touchable
      role="radio"
      aria-checked={isChecked}
      testID="Delivery/Carrier"
      style={styles.row}
      onPress={onPress}
    >
      <RadioMark isChecked={isChecked} />
      <View style={styles.offer}>
        {!!productName && (
          <Text variant="body" numberOfLines={2}>
            {productName}
          </Text>
        )}
        {price?.price !== undefined && price.priceCurrency && (
          <Text variant="label" style={styles.bold}>
            {price.price} {price.priceCurrency}
          </Text>
        )}
      </View>
      {arrival && (
        <View style={styles.arrival}>
          <Text variant="caption" tone="muted">
            Estimat de livrare
          </Text>
          <Text variant="captionLabel" style={styles.bold}>
            {arrival}
          </Text>
        </View>
      )}
    </Touchable>
  );
}

/** "8 ianuarie la 18:00" */
function formatArrival(moment: string | undefined): string | undefined {
  // A missing moment and one that can't be read end the same way: the date is invalid, the result
  // is undefined and the row has no arrival column.
  const arrival = readDate(moment ?? '');
  // The brackets keep "la" from being read as format letters; lower-casing afterwards turns a
  // month such as "Ianuarie" into "ianuarie".
  return arrival.isValid() ? arrival.format('D MMMM [la] HH:mm').toLowerCase() : undefined;
}

const styles = StyleSheet.create({
  options: {gap: SMALL_SIZE, padding: DEFAULT_SIZE, borderTopWidth: 1},
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, minHeight: 48},
  offer: {flex: 1},
  arrival: {flexShrink: 1, alignItems: 'flex-end'},
  bold: {fontFamily: fonts.boldFont},
});
