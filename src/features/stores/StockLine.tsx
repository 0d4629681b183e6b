import {StyleSheet, View} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';

/** A store's stock of a product, with an icon in the same colour. */
export function StockLine({text, color}: {text: string; color: string}) {
  return (
    <View style={styles.row}>
      <VMIconFont name="star" size={14} color={color} />
      <Text variant="label" style={[styles.text, {color}]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 5},
  text: {flexShrink: 1, fontFamily: fonts.boldFont},
});
