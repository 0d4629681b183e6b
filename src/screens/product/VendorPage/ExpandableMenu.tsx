import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import type {SellerCategory} from '@/models/catalogue';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface ExpandableMenuProps {
  category: SellerCategory;
  isFirst: boolean;
  onOpen: (category: SellerCategory) => void;
}

const labelOf = ({name, product_count}: SellerCategory) => `${name} (${product_count})`;

/** A category that expands to its subcategories, or opens its products if it has none. */
export function ExpandableMenu({category, isFirst, onOpen}: ExpandableMenuProps) {
  const {colors, roles} = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const subcategories = category.subcategories ?? [];
  const isExpandable = subcategories.length > 0;
  const line = {borderTopWidth: 1, borderTopColor: roles.divider};

  return (
    <View style={!isFirst && line}>
      <Touchable
        aria-expanded={isExpandable ? isOpen : undefined}
        testID="Vendor/Category"
        style={styles.row}
        onPress={() => (isExpandable ? setIsOpen(!isOpen) : onOpen(category))}
      >
        <Text variant="label" numberOfLines={1} style={styles.name}>
          {labelOf(category)}
        </Text>
        {isExpandable && (
          <VMIconFont name={isOpen ? 'minus' : 'plus'} size={25} color={colors.callToAction} />
        )}
      </Touchable>
      {isOpen &&
        subcategories.map(subcategory => (
          <Touchable
            key={subcategory.id}
            testID="Vendor/Subcategory"
            style={[styles.row, styles.subcategory, line]}
            onPress={() => onOpen(subcategory)}
          >
            <Text variant="body" numberOfLines={1} style={[styles.name, {color: colors.vendorBlue}]}>
              {labelOf(subcategory)}
            </Text>
          </Touchable>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
  },
  name: {flex: 1},
  subcategory: {marginLeft: DEFAULT_SIZE, paddingLeft: 0},
});
