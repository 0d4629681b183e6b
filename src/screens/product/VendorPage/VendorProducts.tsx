import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {t} from '@/i18n';
import type {Seller, SellerCategory} from '@/models/catalogue';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {ExpandableMenu} from './ExpandableMenu';

interface VendorProductsProps {
  seller: Seller;
  /** The top level, with two levels below. */
  categories: readonly SellerCategory[];
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
}

/** Categories without subcategories aren't shown. */
const hasSubcategories = ({subcategories}: SellerCategory) => Boolean(subcategories?.length);

const countText = (productsNr: number) =>
  productsNr === 1 ? t('vendor:singleProduct') : t('vendor:productsNumber', {productsNr});

/** The seller's categories, which open listings of the seller's products. */
export function VendorProducts({seller, categories, isLoading, hasFailed, onRetry}: VendorProductsProps) {
  const navigation = useAppNavigation();
  const total = categories.reduce((sum, {product_count}) => sum + product_count, 0);

  const openListing = ({name, url_key}: SellerCategory) => {
    if (url_key && navigation.isFocused()) {
      navigation.push(ScreenRoutes.Products, {
        catalogName: name,
        categoryKey: url_key,
        popToTopOnBack: false,
        sellerId: seller.id,
        withDelay: true,
      });
    }
  };

  const content = () => {
    if (isLoading) {
      return <SkeletonContent isLoading layout={[bone, bone]} containerStyle={styles.skeleton} />;
    }
    if (hasFailed) {
      return <LoadFailure onRetry={onRetry} />;
    }
    return (
      <>
        <Text variant="body">{countText(total)}</Text>
        {categories.filter(hasSubcategories).map(category => (
          <View key={category.id} style={styles.category}>
            <Text variant="heading" accessibilityRole="header">
              {category.name}
            </Text>
            <CardFrame>
              {category.subcategories?.map((subcategory, position) => (
                <ExpandableMenu
                  key={subcategory.id}
                  category={subcategory}
                  isFirst={position === 0}
                  onOpen={openListing}
                />
              ))}
            </CardFrame>
          </View>
        ))}
      </>
    );
  };

  return (
    <View style={styles.block}>
      <Text variant="title" accessibilityRole="header">
        {t('vendor:productsSelledBy', {sellerName: seller.name})}
      </Text>
      {content()}
    </View>
  );
}

const bone = {height: 50};

const styles = StyleSheet.create({
  block: {marginHorizontal: DEFAULT_SIZE},
  skeleton: {gap: SMALL_SIZE, marginTop: SMALL_SIZE},
  category: {gap: SMALL_SIZE, marginTop: DEFAULT_SIZE},
});
