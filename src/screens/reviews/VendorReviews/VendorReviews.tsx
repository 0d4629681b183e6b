import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {PagedList} from '@/features/requests/PagedList';
import {BOTTOM_BUTTON_ROOM, BottomButton} from '@/features/reviews/BottomButton';
import {ReviewActionButtons} from '@/features/reviews/controls/ReviewActionButtons';
import {useReviewList} from '@/features/reviews/controls/useReviewList';
import {SkeletonReviewCard} from '@/features/reviews/SkeletonReviewCard';
import {ratingOf} from '@/features/reviews/summary/ratingOf';
import {ReviewSummaryInfo} from '@/features/reviews/summary/ReviewSummaryInfo';
import {useRequireCustomer} from '@/features/reviews/useRequireCustomer';
import {VMReviewCard} from '@/features/reviews/VMReviewCard/VMReviewCard';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {openTab} from '@/navigation/navigate';
import {useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE} from '@/theme/scaling';

const PAGE_SIZE = 5;

/** The reviews of a marketplace seller. New ones are written from the customer's orders. */
export function VendorReviews() {
  const {sellerId = 0, reviewsSummaries: summary} = useRouteParams<'VendorReviews'>() ?? {};
  const bottomInset = useTabBarInset();
  const requireCustomer = useRequireCustomer();
  const {list, sorting, changeSorting, stars, changeStars} = useReviewList(
    ['seller reviews', sellerId],
    ({page, sortBy, rating}) =>
      Services.vendorsService.getVendorReviews({
        limit: PAGE_SIZE,
        sellerId,
        page,
        sortBy,
        rating: rating || undefined,
        orderBy: 'desc',
      }),
  );

  // The summary appears with the first reviews, and stays while those of another choice load.
  const [isOpening, setIsOpening] = useState(true);
  if (isOpening && !list.isLoading) {
    setIsOpening(false);
  }

  const openOrders = () => {
    if (requireCustomer({message: t('product:noAccountWarningReview')})) {
      openTab(TabRoutes.MyAccountTab, ScreenRoutes.MyOrdersScreen);
    }
  };

  return (
    <Screen testID="VendorReviews" title={t('product:reviewsTitle')} headerProps={{showSearchIcon: false}}>
      <PagedList
        list={list}
        keyOf={({_id}) => _id}
        skeleton={<SkeletonReviewCard />}
        contentContainerStyle={[styles.list, {paddingBottom: bottomInset + BOTTOM_BUTTON_ROOM}]}
        header={
          // Also shown if no review matches the filter, so that it can be changed.
          !isOpening && summary && summary.reviews.value > 0 ? (
            <View style={styles.header}>
              <ReviewSummaryInfo rating={ratingOf({items: [summary]}).rating} summary={summary} />
              <ReviewActionButtons
                ratingDistribution={summary.ratingDistribution}
                currentSorting={sorting}
                onSortChange={changeSorting}
                currentFiltering={stars}
                onFilterChange={changeStars}
              />
            </View>
          ) : null
        }
        empty={
          <VMWarningCard
            showIcon={false}
            message={
              stars ? t('myAccount:myReviews:noReviews') : 'Momentan acest magazin nu are nicio recenzie'
            }
            style={styles.notice}
          />
        }
        renderItem={review => <VMReviewCard fromVendorReview review={review} />}
      />
      {!list.isLoading && <BottomButton title={t('product:addAReview')} onPress={openOrders} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: {gap: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  header: {gap: DEFAULT_SIZE},
  notice: {marginTop: 0, marginHorizontal: 0},
});
