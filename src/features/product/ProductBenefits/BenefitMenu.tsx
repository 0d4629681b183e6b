import {StyleSheet} from 'react-native';

import {VMMenuItems} from '@/features/menus/VMMenuItems/VMMenuItems';
import type {ProductBenefit} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {SMALL_SIZE} from '@/theme/scaling';

import {benefitRows} from './benefitRows';

interface BenefitMenuProps {
  benefits: readonly ProductBenefit[];
  glyph: 'hasArrow' | 'hasInfoIcon';
  /** In a column of a card, without room of its own at the sides. */
  isNarrow?: boolean;
}

/** The benefits below each other; a press on one that has more to tell opens its page. */
export function BenefitMenu({benefits, glyph, isNarrow = false}: BenefitMenuProps) {
  const navigation = useAppNavigation();
  return (
    <VMMenuItems
      containerStyle={styles.list}
      rowStyle={isNarrow && styles.narrowRow}
      onPress={({description, content}) =>
        navigation.push(ScreenRoutes.ProductBenefits, {benefitItem: {description, content}})
      }
    >
      {benefitRows(benefits, glyph)}
    </VMMenuItems>
  );
}

const styles = StyleSheet.create({
  list: {width: '100%'},
  narrowRow: {paddingHorizontal: 0, paddingVertical: SMALL_SIZE},
});
