import {StyleSheet} from 'react-native';

import {VMMenuItems} from '@/features/menus/VMMenuItems/VMMenuItems';
import type {ProductBenefit} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

import {benefitRows} from './benefitRows';

interface BenefitMenuProps {
  benefits: readonly ProductBenefit[];
  glyph: 'hasArrow' | 'hasInfoIcon';
}

/** The benefits below each other; a press on one that has more to tell opens its page. */
export function BenefitMenu({benefits, glyph}: BenefitMenuProps) {
  const navigation = useAppNavigation();
  return (
    <VMMenuItems
      containerStyle={styles.list}
      onPress={({description, content}) =>
        navigation.push(ScreenRoutes.ProductBenefits, {benefitItem: {description, content}})
      }
    >
      {benefitRows(benefits, glyph)}
    </VMMenuItems>
  );
}

const styles = StyleSheet.create({list: {width: '100%'}});
