import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {PagedList} from '@/features/requests/PagedList';
import {AddReviewButton} from '@/features/reviews/AddReview/AddReviewButton';
import {BOTTOM_BUTTON_ROOM} from '@/features/reviews/BottomButton';
import {ReviewActionButtons} from '@/features/reviews/controls/ReviewActionButtons';
import {useReviewList} from '@/features/reviews/controls/useReviewList';
import {productVariations, reviewedSkus} from '@/features/reviews/productVariations';
import {SkeletonReviewCard} from '@/features/reviews/SkeletonReviewCard';
import {ReviewSummaryInfo} from '@/features/reviews/summary/ReviewSummaryInfo';
import {VMReviewCard} from '@/features/reviews/VMReviewCard/VMReviewCard';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {resetRefinedProductReviewsSuccess} from '@/state/product/actions';
import {getProductInfoStateBySku} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {capitalizeFirstLetter} from '@/utils/text';

import {CardReviewsImages} from './CardReviewsImages';

/** Shorter lists have no buttons to sort and filter, unless a filter is active. */
const REVIEWS_WITHOUT_FILTERS = 2;

/** All reviews of a product and its variants. */
export function ReviewsScreen() {
  const {
    productSKU = '',
    reviews,
    rating = 0,
    reviewsImages = [],
    selectedRate,
  } = useRouteParams<'ReviewsScreen'>() ?? {};
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const bottomInset = useTabBarInset();
  const product = useSelector(getProductInfoStateBySku(productSKU))?.product;
  // Kept in the state, because the product may be removed from the store while this screen is open.
  const [variations] = useState(() => productVariations(product?.configurable_options));
  const skus = reviewedSkus(variations, productSKU);
  const {list, sorting, changeSorting, stars, changeStars} = useReviewList(
    ['reviews', skus],
    choices => Services.reviewService.getReviewsPage({skus, ...choices}),
    selectedRate,
  );
  const summary = reviews?.items[0];

  useEffect(
    () => () => void dispatch(resetRefinedProductReviewsSuccess({productSKU})),
    [dispatch, productSKU],
  );

  return (
    <Screen
      testID="Reviews"
      title={capitalizeFirstLetter(t('misc:reviews'))}
      headerProps={{showSearchIcon: false}}
    >
      <PagedList
        list={list}
        keyOf={({_id}) => _id}
        skeleton={<SkeletonReviewCard />}
        contentContainerStyle={[styles.list, {paddingBottom: bottomInset + BOTTOM_BUTTON_ROOM}]}
        header={
          <View style={styles.header}>
            <ReviewSummaryInfo rating={rating} summary={summary} onSelectedRate={changeStars} />
            {((summary?.reviews.value ?? 0) > REVIEWS_WITHOUT_FILTERS || stars !== '') && (
              <ReviewActionButtons
                ratingDistribution={summary?.ratingDistribution}
                currentSorting={sorting}
                onSortChange={changeSorting}
                currentFiltering={stars}
                onFilterChange={changeStars}
              />
            )}
            {reviewsImages.length > 0 && (
              <CardReviewsImages
                reviewsImages={reviewsImages}
                onPress={() =>
                  navigation.navigate(ScreenRoutes.ReviewImagesScreen, {
                    productSKU,
                    productId: product?.id,
                    productVariations: variations,
                    reviewImages: reviewsImages,
                  })
                }
              />
            )}
          </View>
        }
        renderItem={review => (
          <VMReviewCard
            review={review}
            tags={variations[review.productSku ?? '']}
            onReload={() => void list.reload()}
          />
        )}
      />
      <AddReviewButton productSKU={productSKU} productId={product?.id} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: {gap: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  header: {gap: DEFAULT_SIZE},
});
