import {StyleSheet, View} from 'react-native';

import {t} from '@/i18n';
import type {CartLine} from '@/models/cart';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {LAST_ON_DISPLAY} from '@/utils/stock';

import {isProductResealed, productIsFoundation} from '../model/lineKinds';

const isDeliveredElectronically = (line: CartLine) =>
  Boolean(line.virtual) &&
  line.additional_data?.original_product_type === 'virtual' &&
  !productIsFoundation(line);

/** The tag of a special line, such as an open-box unit. A line has at most one. */
export function ProductTag({product}: {product: CartLine}) {
  const {colors} = useTheme();
  const tag = () => {
    if (isProductResealed(product)) {
      return {text: t('product:resealedLabel'), color: colors.green_1, background: colors.green_2};
    }
    if (isDeliveredElectronically(product)) {
      return {text: t('product:electronicDelivery'), color: colors.brown_1, background: colors.brown};
    }
    return product.stock_type === LAST_ON_DISPLAY
      ? {text: t('product:lastInStore'), color: colors.inStoresStock, background: '#D0EBF0'}
      : undefined;
  };
  const shown = tag();
  return shown ? (
    <View style={[styles.pill, {backgroundColor: shown.background}]}>
      <Text style={[styles.text, {color: shown.color}]}>{shown.text}</Text>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  pill: {
    height: 20,
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 10,
  },
  text: {fontFamily: fonts.boldFont, fontSize: 12, lineHeight: 16, textTransform: 'uppercase'},
});
