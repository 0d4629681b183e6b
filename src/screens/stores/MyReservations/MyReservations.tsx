/*
 * Pages through the customer's reservations and shows each as a card with a button to its details.
 * The paged request supplies the data, while PagedList is handed the skeleton, the empty view and
 * the label for loading more.
 */
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CardInfo} from '@/components/CardInfo/CardInfo';
import {Screen} from '@/components/Screen/Screen';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {PagedList} from '@/features/requests/PagedList';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {getBaseReservationDetails} from '@/features/reservations/reservationDetails';
import {loadReservationsPage, reservationsKey} from '@/features/reservations/reservationRequests';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {leafCorners} from '@/theme/leafCorners';
import {MEDIUM_SIZE} from '@/theme/scaling';

/**
 * Six placeholder cards, with the same gap and padding sizes as the real list.
 */
const SKELETON = Array.from({length: 6}, () => ({width: '100%' as const, height: 150, ...leafCorners}));

/** The customer's reservations in stores. Nothing in the app opens it. */
export function MyReservations() {
  const navigation = useAppNavigation();
  const {bottom} = useSafeAreaInsets();
  // The key starts with reservationsKey, as the key of a single reservation does. There the next
  // part is the reservation's id; 'all' keeps the list apart from those entries.
  const list = usePagedRequest([...reservationsKey, 'all'], loadReservationsPage, {
    // The backend may list one twice.
    idOf: ({increment_id}) => increment_id,
  });
  // The list key is the same increment_id that identifies a reservation in the paged request. Keep
  // the two alike: if rows were told apart by one field and keyed by another, two rows could end
  // up with the same React key. The spoken label adds the number because the visible label is the
  // same on every card.
  return (
    <Screen title={t('myAccount:myReservations:title')} headerProps={{showSearchIcon: false}}>
      <PagedList
        list={list}
        keyOf={({increment_id}) => increment_id}
        moreLabel={t('myAccount:myOrders:orderDetails:loadMore')}
        skeleton={<SkeletonContent isLoading layout={SKELETON} containerStyle={styles.skeleton} />}
        empty={<VMEmptyListView title={t('myAccount:myReservations:emptyReservations')} />}
        contentContainerStyle={[styles.content, {paddingBottom: bottom + MEDIUM_SIZE}]}
        renderItem={reservation => (
          <CardInfo
            details={getBaseReservationDetails(reservation)}
            buttonProps={{
              label: t('myAccount:myReservations:buttons:reservationDetails'),
              spokenLabel: `Detalii rezervare ${reservation.increment_id}`,
              // The details are requested by id, not by the increment_id shown to the customer. In
              // a reservation such as id 7 with increment_id R7, it is 7 that has to travel in the
              // params.
              onPress: () => navigation.navigate(ScreenRoutes.MyReservationDetails, {id: reservation.id}),
            }}
          />
        )}
      />
    </Screen>
  );
}

/**
 * The skeleton takes its own padding from nowhere here: only the gap is set, as the list's content
 * style carries the padding.
 */
const styles = StyleSheet.create({
  content: {gap: MEDIUM_SIZE, padding: MEDIUM_SIZE},
  skeleton: {gap: MEDIUM_SIZE},
});
