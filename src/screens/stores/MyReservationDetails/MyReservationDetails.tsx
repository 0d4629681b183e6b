/*
 * Loads one reservation by the id in the route and shows it as a card that leads to its product. A
 * failed request replaces the whole scroll area with a retry; until data arrives a skeleton stands
 * in the card's place.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CardInfo} from '@/components/CardInfo/CardInfo';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {useRequest} from '@/features/requests/useRequest';
import {getReservationDetails} from '@/features/reservations/reservationDetails';
import {loadReservation, reservationsKey} from '@/features/reservations/reservationRequests';
import {t} from '@/i18n';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {leafCorners} from '@/theme/leafCorners';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {catalogueSku} from '@/utils/catalogueSku';

export function MyReservationDetails() {
  const navigation = useAppNavigation();
  // Both the params and the id may be missing, and the id then falls back to an empty string. It
  // is part of the request key, so each reservation has its own entry.
  const {id = ''} = useRouteParams<'MyReservationDetails'>() ?? {};
  const {
    data: reservation,
    hasFailed,
    reload,
  } = useRequest([...reservationsKey, id], () => loadReservation(id));
  const {bottom} = useSafeAreaInsets();
  // The card's header comes from the first item alone. With an empty list this is undefined, and
  // the card gets no header props and no press handler.
  const item = reservation?.items.at(0);
  return (
    <Screen title={t('myAccount:myReservations:title')} headerProps={{showSearchIcon: false}}>
      {hasFailed ? (
        <LoadFailure onRetry={() => void reload()} />
      ) : (
        <ScrollView contentContainerStyle={[styles.content, {paddingBottom: bottom + MEDIUM_SIZE}]}>
          {reservation ? (
            <CardInfo
              details={getReservationDetails(reservation)}
              headerProps={
                item && {
                  title: item.product_name,
                  source: item.additional_data?.image_url,
                  // Uses push, so a new product screen is stacked even if one is already open
                  // further down. The ordered sku is reduced with the resealed code first:
                  // TV-2-R77 with R77 opens TV-2.
                  onHeaderPress: () =>
                    navigation.push(ScreenRoutes.Product, {
                      productSKU: catalogueSku(item.product_sku, item.additional_data?.resealed_code),
                      productName: item.product_name,
                    }),
                }
              }
            />
          ) : (
            <SkeletonContent isLoading layout={SKELETON} />
          )}
        </ScrollView>
      )}
    </Screen>
  );
}

/**
 * Declared below the component, which is fine because it is read during rendering, after the
 * module has been evaluated.
 */
const SKELETON = [{width: '100%' as const, height: 350, ...leafCorners}];

const styles = StyleSheet.create({content: {padding: MEDIUM_SIZE}});
