import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {chipText, isMemory, type Variant} from './variantOrder';

interface VMConfigurableOptionProps {
  optionSetup: Variant;
  attribute_code: string;
  productSKU: string;
}

/** The chip of a variant. It replaces the page by the variant's page. */
export function VMConfigurableOption({optionSetup, attribute_code, productSKU}: VMConfigurableOptionProps) {
  const {colors, roles} = useTheme();
  const navigation = useAppNavigation();
  const isCurrent = optionSetup.sku === productSKU;
  const ground = isCurrent ? roles.surface : roles.pressed;
  return (
    <Touchable
      isPressed={isCurrent}
      disabled={!isCurrent && !optionSetup.available}
      testID={`Product/Variant/${optionSetup.sku}`}
      style={[
        styles.chip,
        isMemory(attribute_code) && styles.memoryChip,
        {backgroundColor: ground, borderColor: isCurrent ? colors.secondaryColor : ground},
      ]}
      onPress={
        isCurrent ? undefined : () => navigation.navigate(ScreenRoutes.Product, {productSKU: optionSetup.sku})
      }
    >
      <Text variant="captionLabel">{chipText(optionSetup.label, attribute_code)}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: DEFAULT_SIZE,
    borderWidth: 1,
    ...leafCorners,
  },
  memoryChip: {width: 65, paddingHorizontal: 0},
});
