import {StyleSheet, View} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {TextLink} from '@/components/TextLink/TextLink';
import {ProductTestIDs} from '@/constants/enums';
import {ProductSellerInfo} from '@/features/sellers/ProductSellerInfo';
import type {CatalogProduct} from '@/models/product';
import type {ReviewsSummary} from '@/models/reviews';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {displayLocalCurrencyName, formatProductPrice} from '@/utils/prices';

import {DeliveryLines, type ProductDelivery} from './DeliveryLines';
import {isSoldByCase} from '../attributes';
import type {ProductFacts} from '../useProduct';
import {GalleryCorners, type GalleryActions} from './gallery/GalleryCorners';
import {ProductGallery} from './gallery/ProductGallery';
import {priceAndStock} from './priceAndStock';
import {PriceArea} from './PriceArea';
import {ProductStockLine} from './ProductStockLine';
import {RatingLine} from './RatingLine';
import {VmConfigurableSectionV2} from './variants/VmConfigurableSectionV2';

interface HeaderActions extends GalleryActions {
  onPressSellerName: (urlKey: string | undefined) => void;
  // These scroll to the matching section of the page.
  onReviewsClick: () => void;
  onPressResealed: () => void;
  onPressInstallmentsProvider: () => void;
}

interface VMProductInfoProps {
  productInfo: CatalogProduct;
  facts: ProductFacts;
  reviews: ReviewsSummary | undefined;
  isProductInWishlist: boolean;
  delivery: ProductDelivery;
  /** The deposit for bottles and cans, in lei. */
  sgrTax?: number;
  actions: HeaderActions;
}

const depositText = (deposit: number): string =>
  `Taxa garantie returnabila: ${formatProductPrice(deposit)} ${displayLocalCurrencyName(deposit)}`;

/** The card at the top of the product page: pictures, name, price, stock and delivery. */
export function VMProductInfo({
  productInfo,
  facts,
  reviews,
  isProductInWishlist,
  delivery,
  sgrTax,
  actions,
}: VMProductInfoProps) {
  const {roles} = useTheme();
  const {isVirtualService, outOfCatalog, resealedInfoText, isPrepayProduct} = facts;
  const {isUnavailable, stockStatus} = priceAndStock(productInfo);
  const variants = productInfo.configurable_options ?? [];
  return (
    <View style={[styles.card, sharedStyles.shadowContainer, {backgroundColor: roles.surface}]}>
      <GalleryCorners
        product={productInfo}
        isProductInWishlist={isProductInWishlist}
        outOfCatalog={outOfCatalog}
        isSpecialCampaign={facts.isSpecialCampaign}
        onFavorite={actions.onFavorite}
        onCompare={isPrepayProduct || isVirtualService ? undefined : actions.onCompare}
        onShare={actions.onShare}
      />
      <ProductGallery product={productInfo} />
      {variants.length > 0 && (
        <VmConfigurableSectionV2 configurableOptions={variants} productSKU={productInfo.sku} />
      )}
      <View style={styles.texts}>
        <Text
          variant="title"
          selectable
          accessibilityRole="header"
          testID={ProductTestIDs.Name}
          style={styles.name}
        >
          {productInfo.name}
        </Text>
        <Text variant="caption" tone="muted" selectable style={styles.code}>
          Cod produs: {productInfo.sku}
        </Text>
        {sgrTax ? (
          <Text variant="body">{depositText(sgrTax)}</Text>
        ) : (
          <SkeletonContent
            isOnSurface
            isLoading={delivery.isCostLoading && isSoldByCase(productInfo)}
            layout={[{width: 220, height: 20}]}
          />
        )}
        <PriceArea
          product={productInfo}
          isVirtualService={isVirtualService}
          outOfCatalog={outOfCatalog}
          isSellerVelmar={facts.isInternalSeller}
          onPressInstallmentsProvider={actions.onPressInstallmentsProvider}
        />
        {resealedInfoText !== '' && (
          <View style={styles.resealed}>
            <Text variant="body">{resealedInfoText.trim()}</Text>
            <Text variant="body">
              <TextLink
                testID="Product/ResealedLink"
                style={[styles.link, {color: roles.link}]}
                onPress={actions.onPressResealed}
              >
                {resealedInfoText.startsWith('Un') ? 'Vezi resigilat' : 'Vezi resigilate'}
              </TextLink>
            </Text>
          </View>
        )}
        <View style={[styles.divider, {backgroundColor: roles.divider}]} />
        {!isPrepayProduct && <RatingLine reviews={reviews} onPress={actions.onReviewsClick} />}
        {!outOfCatalog && <ProductStockLine product={productInfo} />}
        <DeliveryLines
          delivery={delivery}
          isVirtualService={isVirtualService}
          disabled={isUnavailable || outOfCatalog}
          isSoldOut={stockStatus === 0}
        />
        <ProductSellerInfo
          noBorder
          sellerInfo={facts.sellerInfo}
          onPressSellerName={actions.onPressSellerName}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE, ...leafCorners},
  texts: {gap: SMALL_SIZE, paddingTop: DEFAULT_SIZE, paddingHorizontal: DEFAULT_SIZE},
  name: {textAlign: 'center'},
  code: {textAlign: 'center'},
  resealed: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8},
  link: {textDecorationLine: 'underline'},
  divider: {height: 1},
});
