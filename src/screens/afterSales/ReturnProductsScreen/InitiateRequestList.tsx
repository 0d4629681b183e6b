/*
 * Draws the return requests as cards, each with a button that opens the request's details. The
 * paged list comes in as a prop from the screen that owns it, so nothing is requested here.
 * PagedList gets what to show while loading, on failure and when there are no requests. Cards are
 * keyed by the request's id, and the same id goes to the details screen as requestId, whereas
 * case_id is only shown to the customer.
 */
import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CardInfo} from '@/components/CardInfo/CardInfo';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {PagedList} from '@/features/requests/PagedList';
import {SkeletonReturnProducts} from '@/features/returns/SkeletonReturnProducts';
import {t} from '@/i18n';
import type {ReturnRequestSummary} from '@/models/orders';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

interface InitiateRequestListProps {
  /**
   * Taken from PagedList's own props, so the type follows if that component changes what it
   * expects.
   */
  list: ComponentProps<typeof PagedList<ReturnRequestSummary>>['list'];
}

/**
 * Added to the safe area's inset below the last card: an inset of 34 gives a padding of 134.
 */
const ROOM_BELOW = 100;

/** The customer's return requests. */
export function InitiateRequestList({list}: InitiateRequestListProps) {
  const {bottom} = useSafeAreaInsets();
  const navigation = useAppNavigation();
  return (
    <PagedList
      canBePulled
      list={list}
      keyOf={({id}) => String(id)}
      skeleton={<SkeletonReturnProducts />}
      failureMessage={t('misc:tryLater')}
      empty={
        <VMWarningCard message={t('myAccount:returnProducts:emptyInitiateRequests')} style={styles.nothing} />
      }
      renderItem={({id, case_id, created_at, title, sku, image}) => (
        <CardInfo
          details={[
            {label: t('myAccount:myReturns:requestNumber'), info: case_id},
            {label: t('myAccount:myReturns:initDate'), info: created_at},
          ]}
          product={{name: title, code: sku, image, hasPlaceholder: true}}
        >
          <VMButton
            look="filled"
            size="medium"
            label={`Detalii cerere ${case_id}`}
            accessabilityLabel="Returns/Details"
            onPress={() => navigation.navigate(ScreenRoutes.InitiateRequestDetailsScreen, {requestId: id})}
          >
            {t('myAccount:myReturns:seeDetails')}
          </VMButton>
        </CardInfo>
      )}
      contentContainerStyle={[styles.list, {paddingBottom: bottom + ROOM_BELOW}]}
    />
  );
}

const styles = StyleSheet.create({list: {gap: 10}, nothing: {marginTop: 0, marginHorizontal: 0}});
