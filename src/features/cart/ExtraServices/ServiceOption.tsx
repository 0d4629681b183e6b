import {StyleSheet} from 'react-native';

import {boldedDigits} from '@/components/labels/boldedDigits';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import type {ProductService} from '@/features/products/model/ServicesLinks';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatPriceText} from '@/utils/prices';

interface ServiceOptionProps {
  service: Pick<ProductService, 'sku' | 'name' | 'price'>;
  /** Overrides the price's default format. */
  priceText?: string;
  isChosen: boolean;
  /** An option of the service above, only available together with it. */
  isExtra?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function ServiceOption({
  service,
  priceText = formatPriceText(service.price),
  isChosen,
  isExtra = false,
  disabled = false,
  onPress,
}: ServiceOptionProps) {
  const {roles} = useTheme();
  return (
    <Touchable
      role={isExtra ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      disabled={disabled}
      testID={`Product/Service/${service.sku}`}
      style={[
        styles.row,
        {borderTopColor: roles.divider},
        isExtra && styles.extraRow,
        disabled && styles.faded,
      ]}
      onPress={onPress}
    >
      <VMCheckbox isRound={!isExtra} size={21} checked={isChosen} disabled={disabled} />
      <Text variant="body" style={styles.name}>
        {boldedDigits(service.name)}
      </Text>
      <Text variant="label">{priceText}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    paddingVertical: SMALL_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
    borderTopWidth: 1,
  },
  extraRow: {paddingLeft: 40, borderTopWidth: 0},
  faded: {opacity: 0.6},
  name: {flex: 1},
});
