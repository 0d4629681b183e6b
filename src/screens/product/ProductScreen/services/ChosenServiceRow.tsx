/*
 * Draws one row for a selected service or one of its options: a name with the price, which can be
 * pressed, and a separate delete button. The row keeps no state and passes both presses to
 * callbacks, so the parent decides what is opened or removed. When formatPriceText gives an empty
 * text, the name stands alone, without the dash.
 */
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {boldedDigits} from '@/components/labels/boldedDigits';
import {Touchable} from '@/components/Touchable/Touchable';
import type {ProductService} from '@/features/products/model/ServicesLinks';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatPriceText} from '@/utils/prices';

interface ChosenServiceRowProps {
  service: ProductService;
  /** An option of the service above. */
  isExtra?: boolean;
  onPress: () => void;
  onDelete: () => void;
}

/**
 * isExtra changes nothing but the indent. extraRow comes after row in the style array, so its
 * padding of 40 replaces DEFAULT_SIZE.
 */
export function ChosenServiceRow({service, isExtra = false, onPress, onDelete}: ChosenServiceRowProps) {
  const {roles} = useTheme();
  const price = formatPriceText(service.price);
  return (
    <View style={[styles.row, isExtra && styles.extraRow]}>
      <Touchable style={styles.name} onPress={onPress}>
        <Text variant="body">{boldedDigits(price ? `${service.name} -  ${price}` : service.name)}</Text>
      </Touchable>
      <Touchable
        label={`Renunta la ${service.name}`}
        testID={`Product/RemoveService/${service.sku}`}
        style={styles.delete}
        onPress={onDelete}
      >
        <Icons.DeleteCartIcon width={14} height={14} fill={roles.mutedText} />
      </Touchable>
    </View>
  );
}

/**
 * The delete icon is 14 by 14, but its button measures 44 by 40, so that it is easy to hit.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, paddingLeft: DEFAULT_SIZE},
  extraRow: {paddingLeft: 40},
  name: {flex: 1, paddingVertical: 6},
  delete: {width: 44, height: 40, alignItems: 'center', justifyContent: 'center'},
});
