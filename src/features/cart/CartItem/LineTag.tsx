import {StyleSheet, View} from 'react-native';

import {t} from '@/i18n';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** Says what is special about a product in the cart or in an order. */
export function LineTag({kind}: {kind: 'resealed' | 'electronic' | 'lastInStore'}) {
  const {colors} = useTheme();
  const {text, color, background} = {
    resealed: {text: t('product:resealedLabel'), color: colors.green_1, background: colors.green_2},
    electronic: {text: t('product:electronicDelivery'), color: colors.brown_1, background: colors.brown},
    lastInStore: {text: t('product:lastInStore'), color: colors.inStoresStock, background: '#D0EBF0'},
  }[kind];
  return (
    <View style={[styles.pill, {backgroundColor: background}]}>
      <Text style={[styles.text, {color}]}>{text}</Text>
    </View>
  );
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
