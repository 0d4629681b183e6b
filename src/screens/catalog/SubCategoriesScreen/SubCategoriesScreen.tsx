import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {VMHeader} from '@/components/VMHeader/VMHeader';
import {SUBCATEGORIES_DISPLAY_MODE} from '@/constants/constants';
import {t} from '@/i18n';
import {skipToTop} from '@/navigation/navigate';
import {type SubCategoriesScreenParams, useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {hardwareBack} from '@/platform/hardwareBack';
import {CategoryGrid} from '@/features/categories/CategoryGrid';
import {useTheme} from '@/theme/useTheme';

import {SkeletonSubcategories} from '@/features/categories/SkeletonSubcategories';
import {useCategoryPage} from './useCategoryPage';

const NO_PARAMS: SubCategoriesScreenParams = {};

/** The subcategories of a category. Shop links to a listing come through here as well. */
export function SubCategoriesScreen() {
  const params = useRouteParams<'SubCategoriesScreen'>() ?? NO_PARAMS;
  const {colors} = useTheme();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const category = useCategoryPage(params);
  const isPage = category?.display_mode === SUBCATEGORIES_DISPLAY_MODE;

  const handleHardwareBack = useEffectEvent(() => Boolean(params.popToTopOnBack) && skipToTop(navigation));
  useEffect(() => (isFocused ? hardwareBack.subscribe(() => handleHardwareBack()) : undefined), [isFocused]);

  const renderSubcategories = () => {
    if (!isPage || !category.subcategories) {
      return <SkeletonSubcategories loading />;
    }
    return category.subcategories.length > 0 ? (
      <CategoryGrid categories={category.subcategories} categoryKey={params.categoryKey} />
    ) : (
      <VMEmptyListView icon={Icons.Empty} title={t('productCategories:noSubcategories')} />
    );
  };

  return (
    <View style={[styles.screen, {backgroundColor: colors.bgColor}]}>
      <VMHeader navigationRef={navigation} title={isPage ? category.name : ''} />
      {renderSubcategories()}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
