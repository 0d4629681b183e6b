import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {Breadcrumb} from '@/models/catalogue';
import type {ProductsScreenParams} from '@/navigation/routeParams';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {activeOpacity, DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {useOpenParentCategory} from './useOpenParentCategory';

const HEIGHT = 40;

interface ProductsBreadcrumbProps extends Pick<ProductsScreenParams, 'fromListing' | 'fromProductPage'> {
  breadcrumbs: readonly Breadcrumb[];
  loading: boolean;
}

/** Leads one level up in the category tree. */
export function ProductsBreadcrumb({breadcrumbs, loading, ...origin}: ProductsBreadcrumbProps) {
  const {colors, isKelda, surfaceColor} = useTheme();
  const parent = breadcrumbs.at(-2);
  const openParentCategory = useOpenParentCategory(parent, origin);

  if (loading) {
    return <SkeletonContent isLoading layout={[{...styles.place, width: 'auto', height: HEIGHT}]} />;
  }

  const color = isKelda ? colors.callToAction : colors.textColor;
  return (
    <View style={styles.place}>
      <TouchableOpacity
        accessibilityRole="button"
        testID="ProductsListing/Breadcrumb"
        activeOpacity={activeOpacity}
        style={[styles.chip, sharedStyles.shadowContainer, {backgroundColor: surfaceColor}]}
        onPress={openParentCategory}
      >
        <VMIconFont name="arrow-left" size={20} color={color} />
        <Text numberOfLines={1} style={[styles.label, {color}]}>
          {parent?.name || t('product:backToCatalog')}
        </Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {marginTop: DEFAULT_SIZE, marginHorizontal: DEFAULT_SIZE},
  chip: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE / 2,
    paddingHorizontal: SMALL_SIZE,
    ...leafCorners,
  },
  label: {flexShrink: 1, fontFamily: fonts.mediumFont, fontSize: 14, lineHeight: 20},
});
