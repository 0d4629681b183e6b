/*
 * Shows the stock of a product as an icon and a coloured text. Both come either from the backend's
 * label or from the stock fields, and one value makes that choice for the whole line.
 */
import {StyleSheet} from 'react-native';

import {
  generateStockIcon,
  generateStockIconLabel,
  generateStockLabel,
  generateStockStyle,
  useReadableStockColor,
} from '@/components/labels/stock';
import {isKeldaEdition} from '@/config/buildSettings';
import {fonts} from '@/theme/fonts';
import {PlainText, PlainView} from '@/theme/plainElements';

interface CardStockLineProps {
  stockType?: number;
  pickupAvailable?: number;
  preorderDate?: string;
  resealed?: boolean;
  lastInStore?: boolean;
  /** The backend's text, which only the second edition shows. */
  stockLabel?: string;
}

/** Icon and text of a card's stock. Its props are plain values: many products of a list share them. */
export function CardStockLine({
  stockType,
  pickupAvailable,
  preorderDate,
  resealed,
  lastInStore,
  stockLabel,
}: CardStockLineProps) {
  // Falsy in the other edition and also for a missing or empty label, so Kelda falls back to the
  // stock fields when the backend sends no text.
  const ownText = isKeldaEdition && stockLabel;
  // The same test selects the icon further down. Changing just one of them could pair the icon of
  // one source with the text of the other.
  const {status, color} = ownText
    ? generateStockLabel(ownText)
    : generateStockStyle(stockType, pickupAvailable, preorderDate, resealed, lastInStore);
  // A hook, so it has to run on every render and stay outside the branches that choose the colour.
  const readableColor = useReadableStockColor(color);
  return (
    <PlainView style={styles.line}>
      {ownText
        ? generateStockIconLabel(ownText)
        : generateStockIcon(stockType, undefined, pickupAvailable, resealed, lastInStore)}
      <PlainText style={[styles.text, {color: readableColor}]}>{status}</PlainText>
    </PlainView>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 5},
  text: {flexShrink: 0, top: 1, fontFamily: fonts.boldFont, fontSize: 13, lineHeight: 18},
});
