import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {SortSheetContent} from '@/components/SortSheetContent/SortSheetContent';
import {defaultSortingMyReviews, type MyReviewsSortingOption} from '@/constants/sorting';
import {PagedList} from '@/features/requests/PagedList';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {TwoLineButton} from '@/features/reviews/controls/TwoLineButton';
import {pageOf} from '@/features/reviews/pageOf';
import {SkeletonReviewCard} from '@/features/reviews/SkeletonReviewCard';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {ModalNames} from '@/navigation/sheetNames';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {EmptyText} from './EmptyText';
import {MyReviewCard} from './MyReviewCard';

const EMPTY_TEXTS = [
  'myAccount:myReviews:noReviewsWaiting',
  'myAccount:myReviews:noReviewsApproved',
  'myAccount:myReviews:noReviewsRejected',
] as const;

/** The reviews that the customer has written. */
export function ReviewsAccount() {
  const {roles} = useTheme();
  const {bottom} = useSafeAreaInsets();
  const [filter, setFilter] = useState<MyReviewsSortingOption>();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const status = filter?.sort_value;
  const list = usePagedRequest(
    ['own reviews', status],
    async page => pageOf((await Services.reviewService.getOwnReviews(page, status)).data),
    {firstPage: 0, idOf: ({_id}) => _id},
  );

  return (
    <View style={styles.tab}>
      <PagedList
        canBePulled
        list={list}
        keyOf={({_id}) => _id}
        skeleton={<SkeletonReviewCard />}
        empty={
          <EmptyText>
            {t(status === undefined ? 'myAccount:myReviews:noReviews' : EMPTY_TEXTS[status])}
          </EmptyText>
        }
        contentContainerStyle={styles.list}
        renderItem={review => <MyReviewCard review={review} handleActionReview={() => void list.reload()} />}
      />
      <View style={[styles.bar, {backgroundColor: roles.surface, paddingBottom: bottom || SMALL_SIZE}]}>
        <TwoLineButton
          title={t('myAccount:myReviews:sortButton:nameButton')}
          choice={filter?.label.toLowerCase() ?? 'Selecteaza'}
          testID="MyReviews/Filter"
          onPress={() => setIsSheetOpen(true)}
        />
      </View>
      <BottomModal
        white
        name={ModalNames.ProductsSortingSheetContent}
        visible={isSheetOpen}
        onClose={() => setIsSheetOpen(false)}
      >
        <SortSheetContent
          title={t('components:filter')}
          options={defaultSortingMyReviews}
          currentSelection={filter}
          onSortChange={option => {
            setIsSheetOpen(false);
            if (option === filter) {
              void list.reload();
            } else {
              setFilter(option);
            }
          }}
        />
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: {flex: 1},
  list: {flexGrow: 1, gap: DEFAULT_SIZE, paddingBottom: MEDIUM_SIZE},
  // As wide as the screen: the tabs have a margin.
  bar: {
    marginHorizontal: -DEFAULT_SIZE,
    paddingTop: SMALL_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    shadowColor: '#000',
    shadowOffset: {width: 0, height: 2},
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
});
