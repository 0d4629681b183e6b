import {StyleSheet, View} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {ParentCategoryChip} from '@/features/categories/ParentCategoryChip';
import type {Breadcrumb} from '@/models/catalogue';
import type {ProductsScreenParams} from '@/navigation/routeParams';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {useOpenParentCategory} from './useOpenParentCategory';

interface ProductsBreadcrumbProps extends Pick<ProductsScreenParams, 'fromListing' | 'fromProductPage'> {
  breadcrumbs: readonly Breadcrumb[] | undefined;
  loading: boolean;
}

/** Opens the parent category. */
export function ProductsBreadcrumb({breadcrumbs, loading, ...origin}: ProductsBreadcrumbProps) {
  const parent = breadcrumbs?.at(-2);
  const openParentCategory = useOpenParentCategory(parent, origin);

  return breadcrumbs || loading ? (
    <View style={styles.container}>
      {loading ? (
        <SkeletonContent isLoading layout={[{height: 40, marginHorizontal: DEFAULT_SIZE}]} />
      ) : (
        <ParentCategoryChip
          name={parent?.name}
          testID="ProductsListing/Breadcrumb"
          onPress={() => void openParentCategory()}
        />
      )}
    </View>
  ) : null;
}

const styles = StyleSheet.create({container: {marginTop: DEFAULT_SIZE}});
