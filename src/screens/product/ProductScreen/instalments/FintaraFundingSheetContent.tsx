import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {CardFrame} from '@/components/Card/CardFrame';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {FintaraInstalmentOption} from '@/models/payments';
import type {CatalogProduct} from '@/models/product';
import {getGlobalConfig} from '@/state/selectors';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {replaceAllForSubstring} from '@/utils/html';
import {formatPriceText} from '@/utils/prices';

import {FintaraRates} from './FintaraRates';

interface FintaraFundingSheetContentProps {
  installments: readonly FintaraInstalmentOption[];
  product: CatalogProduct;
}

export function FintaraFundingSheetContent({product, installments}: FintaraFundingSheetContentProps) {
  const {colors, roles} = useTheme();
  const settings = useSelector(getGlobalConfig);
  const promotion = replaceAllForSubstring(
    settings?.productPageModal?.standard,
    '{{standardInterest}}',
    settings?.standardInterest ?? '',
  );

  return (
    <>
      <Text variant="title" accessibilityRole="header">
        {t('product:funding:onlineFintaraCredit')}
      </Text>
      <CardFrame style={styles.product}>
        <View style={styles.price}>
          <VMIconFont name="star" size={24} color={colors.primaryColor} />
          <Text variant="headline">{formatPriceText(product.offers?.[0]?.price.selling_price)}</Text>
        </View>
        <View style={[styles.divider, {backgroundColor: roles.divider}]} />
        <Text variant="body">{product.name}</Text>
      </CardFrame>
      <CardFrame style={styles.steps}>
        <Text variant="label">{t('product:funding:fintara:title')}</Text>
        <Step>{t('product:funding:fintara:addProduct')}</Step>
        <Step>{t('product:funding:fintara:chooseMethod')}</Step>
        <Step>{t('product:funding:fintara:signContract')}</Step>
      </CardFrame>
      {promotion && (
        <View style={[styles.promotion, {borderColor: colors.green_1}]}>
          <Text variant="label">
            {t('product:funding:fintara:promo').toUpperCase()}: {promotion}
          </Text>
        </View>
      )}
      <FintaraRates rates={installments} />
      <Text variant="caption" tone="muted">
        {t('product:funding:fintara:information')}
      </Text>
    </>
  );
}

function Step({children}: {children: string}) {
  const {colors} = useTheme();
  return (
    <View style={styles.step}>
      <VMIconFont name="star" size={10} color={colors.secondaryColor} style={styles.bullet} />
      <Text variant="body" style={styles.stepText}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  product: {gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  price: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  divider: {height: 1},
  steps: {gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  step: {flexDirection: 'row', gap: SMALL_SIZE},
  bullet: {marginTop: 5},
  stepText: {flex: 1},
  promotion: {padding: DEFAULT_SIZE, borderWidth: 1, ...leafCorners},
});
