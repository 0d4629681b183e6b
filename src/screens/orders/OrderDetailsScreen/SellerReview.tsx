/*
 * Renders a question with a button that opens a review sheet, or nothing unless the seller is a
 * marketplace one, the suborder is completed and it has no seller review yet. Whether the sheet is
 * open is kept in local state, while sending is looked up by the review's key. The sheet is also
 * handed the key of the orders, as data to refresh.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {allOrdersKey} from '@/features/orders/orderRequests';
import {isMarketplaceSeller} from '@/features/products/model/offers';
import {useIsChanging} from '@/features/requests/useChange';
import {AddReviewSheet} from '@/features/reviews/AddReview/AddReviewSheet';
import {reviewKey} from '@/features/reviews/reviewRequests';
import {t} from '@/i18n';
import type {Suborder} from '@/models/orders';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** Asks for a review of a marketplace seller whose goods have arrived. */
export function SellerReview({suborder}: {suborder: Suborder}) {
  const [isOpen, setIsOpen] = useState(false);
  const {seller_id, seller_name, status_code, has_seller_review, order_increment_id} = suborder;
  const subject = {sellerId: seller_id, sellerName: seller_name, orderIncrementId: order_increment_id};
  // The key comes from the same subject that the sheet receives, so the button can follow the
  // sending without a callback from the sheet.
  const isSending = useIsChanging(reviewKey(subject));

  // This return has to stay below the hooks, because React needs the same hooks on each render and
  // a refreshed suborder can change the outcome.
  if (has_seller_review || !isMarketplaceSeller({id: seller_id}) || status_code !== 'completed') {
    return null;
  }
  return (
    <View style={styles.entry}>
      <Text variant="body" style={styles.question}>
        {t('myAccount:myOrders:orderDetails:vendorReviewText')}
      </Text>
      <VMButton
        look="outlined"
        size="medium"
        disabled={isSending}
        accessabilityLabel="Order/ReviewSeller"
        onPress={() => setIsOpen(true)}
      >
        {t('product:addReview')}
      </VMButton>
      <AddReviewSheet
        isOpen={isOpen}
        subject={subject}
        refreshes={[allOrdersKey]}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  entry: {gap: DEFAULT_SIZE, paddingVertical: DEFAULT_SIZE},
  question: {textAlign: 'center'},
});
