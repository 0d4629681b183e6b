import {StyleSheet, View} from 'react-native';

import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {ProductTestIDs} from '@/constants/enums';
import {t} from '@/i18n';
import type {CatalogProduct} from '@/models/product';
import {leafCorners} from '@/theme/leafCorners';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {priceAndStock} from './priceAndStock';

interface PriceAreaProps {
  product: CatalogProduct;
  isVirtualService: boolean;
  outOfCatalog: boolean;
  /** True for the shop's own offers, which show the recycling tax included in the price. */
  isSellerVelmar: boolean;
  onPressInstallmentsProvider?: () => void;
}

export function PriceArea({
  product,
  isVirtualService,
  outOfCatalog,
  isSellerVelmar,
  onPressInstallmentsProvider,
}: PriceAreaProps) {
  const {colors} = useTheme();
  const facts = priceAndStock(product);
  return (
    <View style={styles.area}>
      {product.discount_type === 'repositioning' && (
        <View style={[styles.superPrice, {borderColor: colors.primaryColor}]}>
          <Text variant="captionLabel" tone="primary">
            {t('product:superPrice')}
          </Text>
        </View>
      )}
      {facts.hasPrice && !outOfCatalog && !isVirtualService && (
        <ProductPrice
          fromPDP
          hasInfoTip
          testID={ProductTestIDs.Price}
          sellingPrice={facts.sellingPrice}
          basePrice={facts.basePrice}
          discountType={facts.discountType}
          disabled={facts.isUnavailable}
          msrpPrice={product.msrp_price}
          pricePerUnit={facts.pricePerUnit}
          pricePerPackage={facts.isPerPackage}
          packageUnit={facts.packageUnit}
          packagePrice={facts.packagePrice}
          installmentsPrice={product.installments_price}
          installmentsProvider={product.installments_provider || 'fintara'}
          onPressInstallmentsProvider={onPressInstallmentsProvider}
        />
      )}
      {facts.greenTax !== '' && !outOfCatalog && isSellerVelmar && (
        <Text variant="caption" tone="muted">
          {t('product:greenTaxLabel', {tax: facts.greenTax})}
        </Text>
      )}
      {outOfCatalog && (
        <View style={[styles.warning, {backgroundColor: colors.transparentYellow}]}>
          <Text variant="body">{t('product:outOfCatalog')}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {gap: 6},
  superPrice: {
    alignSelf: 'flex-start',
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
  },
  warning: {padding: SMALL_SIZE, ...leafCorners},
});
