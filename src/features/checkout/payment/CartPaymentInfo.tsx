import {StyleSheet, View} from 'react-native';

import type {Num} from '@/models/common';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {toBani} from '@/utils/prices';

interface CartPaymentInfoProps {
  info: string;
  /** Shown first, in bold. */
  promo?: string;
  /** The payment fee, in lei. */
  tax?: Num;
}

/** A yellow note about a payment method. It looks the same in dark mode. */
export const CartPaymentInfo = ({info, promo, tax}: CartPaymentInfoProps) => (
  <View style={styles.note}>
    <Text variant="body" style={styles.text}>
      {!!promo && (
        <Text variant="label" style={styles.text}>
          {promo}{' '}
        </Text>
      )}
      {tax !== undefined && toBani(tax) !== 0 && (
        <>
          {'+ '}
          <Text variant="label" style={styles.text}>
            {`${tax} lei `}
          </Text>
        </>
      )}
      {info}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  note: {
    padding: SMALL_SIZE,
    borderWidth: 1,
    borderColor: themeStyles.secondaryColor,
    backgroundColor: '#FFF3DA',
    ...leafCorners,
  },
  text: {color: themeStyles.darkGray},
});
