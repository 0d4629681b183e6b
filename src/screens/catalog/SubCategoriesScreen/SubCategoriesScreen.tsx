/*
 * Shows the subcategories of one category as a grid, or else a failure with a retry, a skeleton or
 * an empty view. useCategoryPage loads the category and moves on to the listing when there are
 * products to list, so this component only renders what the hook reports.
 */
import {Icons} from '@/brands/Icons';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {useBackPress} from '@/components/Screen/useBackPress';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {SUBCATEGORIES_DISPLAY_MODE} from '@/constants/constants';
import {CategoryGrid} from '@/features/categories/CategoryGrid';
import {SkeletonSubcategories} from '@/features/categories/SkeletonSubcategories';
import {t} from '@/i18n';
import {skipToTop} from '@/navigation/navigate';
import {type SubCategoriesScreenParams, useAppNavigation, useRouteParams} from '@/navigation/routeParams';

import {useCategoryPage} from './useCategoryPage';

const NO_PARAMS: SubCategoriesScreenParams = {};

/** The subcategories of a category. Shop links to a listing open this screen first. */
export function SubCategoriesScreen() {
  const params = useRouteParams<'SubCategoriesScreen'>() ?? NO_PARAMS;
  const navigation = useAppNavigation();
  const {category, hasFailed, reload} = useCategoryPage(params);
  const isPage = category?.display_mode === SUBCATEGORIES_DISPLAY_MODE;
  // Back skips to the top only if the params ask for it; otherwise no handler is passed.
  useBackPress(params.popToTopOnBack ? () => skipToTop(navigation) : undefined);

  const renderSubcategories = () => {
    if (hasFailed) {
      return <LoadFailure onRetry={reload} />;
    }
    // Covers loading, and also a category of another display mode: the skeleton stays until the
    // listing has taken over.
    if (!isPage) {
      return <SkeletonSubcategories loading />;
    }
    // isPage is true only with a loaded category, so it needs no check here. A missing list and an
    // empty one both give the empty view.
    return category.subcategories?.length ? (
      <CategoryGrid categories={category.subcategories} categoryKey={params.categoryKey} />
    ) : (
      <VMEmptyListView icon={Icons.Empty} title={t('productCategories:noSubcategories')} />
    );
  };

  return <Screen title={isPage ? category.name : ''}>{renderSubcategories()}</Screen>;
}
