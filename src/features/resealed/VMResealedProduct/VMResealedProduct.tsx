import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {ProductBenefit, ResealedOffer} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {ResealedOfferCard} from '../ResealedOfferCard';
import {ResealedReturnPolicy} from '../ResealedReturnPolicy';

interface VMResealedProductProps {
  /** The one to show. */
  resealedProduct: ResealedOffer;
  allResealedProducts: ResealedOffer[];
  imageURI: string;
  productFullName: string;
  resealedLabel?: ProductBenefit;
}

/** The open-box offers of a product: one of them, and the way to the others. */
export function VMResealedProduct({
  resealedProduct,
  allResealedProducts,
  ...product
}: VMResealedProductProps) {
  const {colors} = useTheme();
  const navigation = useAppNavigation();
  const {imageURI, productFullName, resealedLabel} = product;
  const count = allResealedProducts.length;

  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <Text variant="title" accessibilityRole="header">
          {t('product:resealedProductsTitle')}
        </Text>
        <Text variant="body">
          {count === 1
            ? t('product:singleProduct')
            : t('product:numberOfProducts', {numberOfProducts: count})}
        </Text>
      </View>
      <ResealedReturnPolicy />
      <ResealedOfferCard resealedProduct={resealedProduct} {...product} />
      {count > 1 && (
        <Touchable
          ignoresDoubleTap
          testID="Product/AllResealed"
          style={styles.more}
          onPress={() =>
            navigation.navigate(ScreenRoutes.ResealedProductsScreen, {
              allResealedProducts,
              imageURI,
              productName: productFullName,
              resealedLabel,
            })
          }
        >
          <Text variant="label">{t('product:viewMoreResealedProducts')}</Text>
          <VMIconFont name="arrow-right" size={20} color={colors.primaryColor} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE},
  title: {flexDirection: 'row', alignItems: 'baseline', gap: 5},
  more: {minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
});
