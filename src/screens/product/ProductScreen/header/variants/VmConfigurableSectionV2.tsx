import {LinearGradient} from 'expo-linear-gradient';
import {ScrollView, StyleSheet, View} from 'react-native';

import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {type VariantGroup, variantRows} from './variantOrder';
import {VMConfigurableOption} from './VMConfigurableOption';

interface VmConfigurableSectionV2Props {
  configurableOptions: readonly VariantGroup[];
  productSKU: string;
}

/** The variants of a product, with a row of chips for each attribute that differs. */
export function VmConfigurableSectionV2({configurableOptions, productSKU}: VmConfigurableSectionV2Props) {
  const {roles} = useTheme();
  return (
    <View style={styles.section}>
      {variantRows(configurableOptions, productSKU).map(({label, attribute_code, values}) => (
        <ScrollView
          key={attribute_code}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        >
          <Text variant="label">{label}</Text>
          {values.map(variant => (
            <VMConfigurableOption
              key={variant.sku}
              optionSetup={variant}
              attribute_code={attribute_code}
              productSKU={productSKU}
            />
          ))}
        </ScrollView>
      ))}
      <LinearGradient
        colors={[`${roles.surface}00`, roles.surface]}
        start={{x: 0, y: 0}}
        end={{x: 1, y: 0}}
        style={styles.fade}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {gap: SMALL_SIZE},
  row: {alignItems: 'center', gap: SMALL_SIZE, paddingLeft: DEFAULT_SIZE, paddingRight: 30},
  fade: {position: 'absolute', top: 0, right: 0, bottom: 0, width: 30, pointerEvents: 'none'},
});
