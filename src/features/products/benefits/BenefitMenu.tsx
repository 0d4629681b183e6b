/*
 * Turns benefits into menu rows through benefitRows and opens the details page for the row that is
 * pressed. The page receives the row's description and content as its route parameter, so it
 * doesn't have to look the benefit up again.
 */
import {StyleSheet} from 'react-native';

import {VMMenuItems} from '@/features/menus/VMMenuItems/VMMenuItems';
import type {ProductBenefit} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {SMALL_SIZE} from '@/theme/scaling';

import {benefitRows} from './benefitRows';

interface BenefitMenuProps {
  benefits: readonly ProductBenefit[];
  /**
   * The name of the row property that benefitRows sets. Its value is true for a benefit whose
   * content has at least one key, so an empty content object gives false.
   */
  glyph: 'hasArrow' | 'hasInfoIcon';
  /** Removes the horizontal padding, for use inside a card. */
  isNarrow?: boolean;
}

/** A list of benefits. Those with details open a page. */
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
