import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {besideCards} from '@/features/menus/VMMenuItems/besideCards';
import {VMMenuItems} from '@/features/menus/VMMenuItems/VMMenuItems';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import type {ProductInfoEntry} from '@/state/product/types';
import {DEFAULT_SIZE} from '@/theme/scaling';

import type {TopUp} from '../addToCart/cartItem';
import {ProductCategoryBreadcrumb} from '../ProductCategoryBreadcrumb/ProductCategoryBreadcrumb';
import {RechargeType} from './RechargeType';

interface PrepayProductProps {
  productInfo: ProductInfoEntry;
  productSKU: string;
  hasCategory: boolean;
  /** The category that the shopper came from. */
  parentUrlKey?: string;
  /** The top of the product page. */
  children: ReactNode;
  /** Hears of each change: the top-up while it is complete, else nothing. */
  onTopUpChange: (topUp: TopUp | undefined) => void;
}

/** The page of a prepaid top-up: a phone number and an amount in place of everything that goods have. */
export function PrepayProduct({
  productInfo,
  productSKU,
  hasCategory,
  parentUrlKey,
  children,
  onTopUpChange,
}: PrepayProductProps) {
  const navigation = useAppNavigation();
  const parent = productInfo.breadcrumbs?.at(-2);
  const specifications = t('product:tabName:specs');

  return (
    <View style={styles.blocks}>
      <ProductCategoryBreadcrumb
        productInfo={productInfo}
        hasCategory={hasCategory}
        shouldSkipReload={parent !== undefined && parent.url_key === parentUrlKey}
      />
      {children}
      <VMMenuItems
        isBoldText
        containerStyle={besideCards}
        onPress={() =>
          navigation.push(ScreenRoutes.ProductSpecifications, {
            name: specifications,
            productSKU,
            isPrepay: true,
          })
        }
      >
        {[{children: [{description: specifications, hasArrow: true}]}]}
      </VMMenuItems>
      <RechargeType key={productSKU} product={productInfo.product} onTopUpChange={onTopUpChange} />
    </View>
  );
}

const styles = StyleSheet.create({blocks: {gap: DEFAULT_SIZE}});
