/*
 * Lists the claims that were sent as cards with the order, the product and the claim's status.
 * Pages come from loadSentClaimsPage under sentClaimsKey, the key that useClaim names for
 * refreshing after a claim was sent, so a new claim reaches this tab without a call between the
 * two. Coming back to the screen refreshes the list as well.
 */
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CardInfo} from '@/components/CardInfo/CardInfo';
import {CardRows} from '@/components/CardInfo/CardRows';
import {generateOrderStatusStyle} from '@/components/labels/orderStatus';
import {useOnReturn} from '@/components/Screen/useOnReturn';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {PagedList} from '@/features/requests/PagedList';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {SkeletonReturnProducts} from '@/features/returns/SkeletonReturnProducts';
import {t} from '@/i18n';
import type {TwoXDifferenceRequest} from '@/models/orders';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';
import {formatDate} from '@/utils/formatDate';
import {generateRequestStatus} from '@/utils/labels';
import {formatPriceText} from '@/utils/prices';

import {loadSentClaimsPage, sentClaimsKey} from './claimRequests';

/** The claims that were sent, and what became of them. */
export function SentClaims() {
  const {bottom} = useSafeAreaInsets();
  // The latest claims come first and pages are asked for by number. A new claim moves the others
  // down by one, so the last claim of page 1 can come again as the first of page 2. The id shows
  // that both are the same claim.
  const list = usePagedRequest(sentClaimsKey, loadSentClaimsPage, {idOf: ({id}) => id});
  // EligibleOrders calls reload at this point and replaces its forms with a skeleton. There is
  // nothing typed here that would have to be emptied, so refresh is used.
  useOnReturn(list.refresh);
  return (
    <PagedList
      list={list}
      keyOf={({id}) => String(id)}
      moreLabel={t('myAccount:myOrders:orderDetails:loadMore')}
      skeleton={<SkeletonReturnProducts />}
      empty={<VMEmptyListView title={t('myAccount:twoXDifference:noRequests')} />}
      renderItem={claim => <ClaimCard claim={claim} />}
      contentContainerStyle={[styles.list, {paddingBottom: bottom + MEDIUM_SIZE}]}
    />
  );
}

/**
 * The status is used twice in its raw form: once for the text and once for the colour, which also
 * depends on the dark theme. It is passed as a child of CardInfo, apart from the rows given in
 * details.
 */
function ClaimCard({claim}: {claim: TwoXDifferenceRequest}) {
  const {isDark} = useTheme();
  const {increment_id, created_at, selling_price, product_name, image_url, status} = claim;
  return (
    <CardInfo
      details={[
        {label: t('myAccount:twoXDifference:order'), info: increment_id},
        {label: t('myAccount:twoXDifference:date'), info: formatDate(created_at)},
        {label: t('myAccount:twoXDifference:orderTotal'), info: formatPriceText(selling_price)},
      ]}
      product={{name: product_name, image: image_url, imageSide: 55, hasPlaceholder: true}}
    >
      <CardRows
        details={[
          {
            label: t('myAccount:twoXDifference:requestStatus'),
            info: generateRequestStatus(status),
            infoStyle: {color: generateOrderStatusStyle(status, isDark)},
          },
        ]}
      />
    </CardInfo>
  );
}

const styles = StyleSheet.create({list: {flexGrow: 1, gap: DEFAULT_SIZE}});
