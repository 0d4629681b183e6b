import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CardInfo} from '@/components/CardInfo/CardInfo';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {LoadingIndicator} from '@/components/LoadingIndicator/LoadingIndicator';
import {Screen} from '@/components/Screen/Screen';
import {ProductCardMyOrder} from '@/features/orders/boughtProducts/ProductCardMyOrder';
import {getReviewCandidates} from '@/features/orders/boughtProducts/reviewCandidates';
import {useProductReview} from '@/features/orders/boughtProducts/useProductReview';
import {DownloadIcon} from '@/features/orders/DownloadIcon';
import {loadBoughtProducts, orderKey} from '@/features/orders/orderRequests';
import {getOfflineOrderDetails} from '@/features/orders/orderRows';
import {useInvoicePdf} from '@/features/orders/useInvoicePdf';
import {useRequest} from '@/features/requests/useRequest';
import {AddReviewSheet} from '@/features/reviews/AddReview/AddReviewSheet';
import {t} from '@/i18n';
import {useRouteParams} from '@/navigation/routeParams';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** What was bought in a store, with its invoice. */
export function OfflineOrderDetailsScreen() {
  const {order: purchase = {increment_id: ''}} = useRouteParams<'OfflineOrderDetailsScreen'>() ?? {};
  const {id, name, increment_id: number} = purchase;
  const {bottom} = useSafeAreaInsets();
  const {openInvoice, isOpening} = useInvoicePdf('offline');
  const {
    data: products,
    hasFailed,
    reload,
  } = useRequest([...orderKey(number), 'offline'], () => loadBoughtProducts(number));
  const review = useProductReview(
    `offline ${number}`,
    () => getReviewCandidates((products ?? []).map(({product_sku}) => product_sku)),
    Boolean(products?.length),
  );

  return (
    <Screen
      hidesTabBar
      title={t('myAccount:myOrders:orderDetails:title')}
      testID="Purchase"
      headerProps={{showSearchIcon: false}}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.parts, {paddingBottom: bottom + MEDIUM_SIZE}]}
      >
        <CardInfo
          details={getOfflineOrderDetails(purchase)}
          loading={isOpening}
          buttonProps={
            id
              ? {
                  label: t('myAccount:myOrders:orderDetails:downloadInvoice'),
                  Icon: DownloadIcon,
                  onPress: () => openInvoice({id, name}),
                }
              : undefined
          }
        />
        {products?.map(product => (
          <ProductCardMyOrder
            key={product.id}
            product={{...product, price: product.selling_price ?? product.price}}
            stars={review.starsOf(product)}
          />
        ))}
        {products === null && (
          <Text variant="lead" style={styles.notice}>
            {t('myAccount:offlineOrders:emptyProducts')}
          </Text>
        )}
        {hasFailed && (
          <LoadFailure message={t('myAccount:offlineOrders:emptyProducts')} onRetry={() => void reload()} />
        )}
        {products === undefined && !hasFailed && <LoadingIndicator />}
      </ScrollView>
      <AddReviewSheet {...review.sheet} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  parts: {flexGrow: 1, gap: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  notice: {marginTop: MEDIUM_SIZE, textAlign: 'center'},
});
