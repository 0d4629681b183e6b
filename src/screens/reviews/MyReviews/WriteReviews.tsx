import {useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Card} from '@/components/Card/Card';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {PullToRefresh} from '@/components/PullToRefresh/PullToRefresh';
import {Subject} from '@/components/Touchable/Subject';
import {VMButton} from '@/components/VMButton/VMButton';
import type {TabContentControls} from '@/components/VMTabView/VMTabView';
import {useRequest} from '@/features/requests/useRequest';
import {AddReviewSheet} from '@/features/reviews/AddReview/AddReviewSheet';
import {StarPicker} from '@/features/reviews/form/StarPicker';
import {toReviewKey} from '@/features/reviews/reviewRequests';
import {SkeletonReviewCard} from '@/features/reviews/SkeletonReviewCard';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import type {RecentlyBoughtProduct} from '@/models/reviews';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {readDate} from '@/utils/readDate';

import {EmptyText} from './EmptyText';
import {ReviewedProduct} from './ReviewedProduct';

/** Recently bought products without a review. */
export function WriteReviews({setCurrentTabIndex}: TabContentControls) {
  const {bottom} = useSafeAreaInsets();
  const [chosen, setChosen] = useState<{productSKU: string; preRating?: number}>({productSKU: ''});
  const [isWriting, setIsWriting] = useState(false);
  const {data, isLoading, hasFailed, isReloading, reload} = useRequest(
    toReviewKey,
    async () => (await Services.reviewService.getProductsToReview()).data.items,
  );

  const write = (productSKU: string, preRating?: number) => {
    setChosen({productSKU, preRating});
    setIsWriting(true);
  };

  return (
    <>
      <FlatList
        data={data}
        keyExtractor={({productSku}, position) => `${productSku}/${position}`}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, {paddingBottom: bottom + MEDIUM_SIZE}]}
        renderItem={({item}) => (
          <ProductToReview product={item} onWrite={rating => write(item.productSku, rating)} />
        )}
        ListEmptyComponent={
          isLoading ? (
            <SkeletonReviewCard />
          ) : hasFailed ? (
            <LoadFailure onRetry={() => void reload()} />
          ) : (
            <EmptyText>{t('myAccount:myReviews:noReviewsToAdd')}</EmptyText>
          )
        }
        refreshControl={<PullToRefresh refreshing={isReloading} onRefresh={() => void reload()} />}
      />
      <AddReviewSheet
        isOpen={isWriting}
        subject={{productSKU: chosen.productSKU}}
        preRating={chosen.preRating}
        onClose={() => setIsWriting(false)}
        onThanked={() => setCurrentTabIndex(1)}
      />
    </>
  );
}

interface ProductToReviewProps {
  product: RecentlyBoughtProduct;
  onWrite: (rating?: number) => void;
}

const ProductToReview = ({product, onWrite}: ProductToReviewProps) => {
  const {roles} = useTheme();
  return (
    <Subject value={product.productName}>
      <Card containerStyle={styles.card}>
        <ReviewedProduct
          product={{sku: product.productSku, name: product.productName, image: product.productImageUrl}}
          imageSide={72}
        >
          <StarPicker rating={0} size={18} onChange={onWrite} />
          {!!product.registeredAt && (
            <Text variant="caption" tone="muted">
              {t('myAccount:myReviews:buyAt')} {readDate(product.registeredAt).format('DD-MM-YYYY')}
            </Text>
          )}
        </ReviewedProduct>
        <View style={[styles.action, {borderTopColor: roles.divider}]}>
          <VMButton
            look="filled"
            size="medium"
            accessabilityLabel="MyReviews/Write"
            onPress={() => onWrite()}
          >
            {t('product:addReview')}
          </VMButton>
        </View>
      </Card>
    </Subject>
  );
};

const styles = StyleSheet.create({
  list: {flexGrow: 1, gap: DEFAULT_SIZE},
  card: {gap: DEFAULT_SIZE, paddingHorizontal: DEFAULT_SIZE},
  action: {borderTopWidth: 1, paddingTop: DEFAULT_SIZE},
});
