/*
 * Lays out the sections of a loaded product in a fixed order and decides which of them appear. The
 * conditions come from the product, from the facts derived from it, and from feature flags.
 * Choices, scroll state and the cart action belong to the caller and are passed on to the
 * sections. The only state kept here is whether the services sheet is open.
 */
import {type Ref, useState} from 'react';
import {View} from 'react-native';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {SkeletonOffers} from '@/components/SkeletonOffers/SkeletonOffers';
import {useFeatureFlag} from '@/config/featureFlags';
import type {AfmVoucherFormHandle} from '@/features/cart/AfmVoucherForm/AfmVoucherForm';
import {besideCards} from '@/features/menus/VMMenuItems/besideCards';
import {VMMenuItems} from '@/features/menus/VMMenuItems/VMMenuItems';
import {benefitsOfSeller, getOtherOffers} from '@/features/products/model/offers';
import {VendorList} from '@/features/sellers/VendorList';
import {ProductReservationStock} from '@/features/stores/ProductReservationStock/ProductReservationStock';
import {t} from '@/i18n';
import type {CatalogProduct} from '@/models/product';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import type {ProductInfoEntry} from '@/state/product/types';
import {getOtherProductsLoadingStateBySku} from '@/state/selectors';
import {Text} from '@/theme/Text';
import {getImagePath} from '@/utils/images';

import {BrandBlock} from './BrandBlock';
import {CommunitySections} from './community/CommunitySections';
import {detailsMenu} from './detailsMenu';
import {InstalmentsBlock} from './instalments/InstalmentsBlock';
import {LinkRow} from './LinkRow';
import {ProductBenefits} from './ProductBenefits';
import {VMResealedProduct} from './resealed/VMResealedProduct';
import {productCount, Section} from './Section';
import {ProductServicesList} from './services/ProductServicesList';
import {ServicesSheet} from './services/ServicesSheet';
import type {CartChoices} from './useCartChoices';
import type {PageScroll} from './usePageScroll';
import type {ProductFacts} from './useProduct';
import type {useProductExtras} from './useProductExtras';
import {useProductNavigation} from './useProductNavigation';
import {VMPromoPack} from './VMPromoPack';
import {VMRelatedProducts} from './VMRelatedProducts/VMRelatedProducts';
import {VoucherBlock} from './voucher/VoucherBlock';

interface ProductSectionsProps {
  /** The sku from the route, which is the product's key in the store. */
  productSKU: string;
  /**
   * Passed beside the entry, so the sections needn't test whether the product has loaded.
   */
  product: CatalogProduct;
  /**
   * Read here only for the breadcrumbs and the summary of the reviews.
   */
  entry: ProductInfoEntry;
  /**
   * Decides on the seller's sections, the other offers and the resealed units.
   */
  facts: ProductFacts;
  /**
   * Loaded apart from the product: payment methods with their loading state, bundles and review
   * images. The pack section stays out until bundlesData is there.
   */
  extras: ReturnType<typeof useProductExtras>;
  /**
   * One object for the services list, the services sheet and the voucher block, so a service
   * selected in the list is also selected in the sheet.
   */
  choices: CartChoices;
  /**
   * Handed through to the voucher form, whose handle is thereby available to the owner of the ref.
   */
  voucherForm: Ref<AfmVoucherFormHandle>;
  /**
   * Its sectionRef attaches a name to a section, such as 'related' or 'voucher'. A section that
   * isn't rendered leaves its ref unset.
   */
  scroll: PageScroll;
  compare: (product: {sku: string}) => void;
  /**
   * Used here by the instalments block alone.
   */
  addToCart: () => void;
  disableBackAction: () => void;
}

/** The sections below the header, except for top-ups. */
export function ProductSections({
  productSKU,
  product,
  entry,
  facts,
  extras,
  choices,
  voucherForm,
  scroll,
  compare,
  addToCart,
  disableBackAction,
}: ProductSectionsProps) {
  const {getFeatureFlagValue} = useFeatureFlag();
  // The resealed offers are passed in along with the sku, so the navigation works with the same
  // list as the section below.
  const {openDetails, openBuyBack, reserve} = useProductNavigation(productSKU, facts.resealedOffers);
  // Concerns the recommendations alone: a skeleton takes their place while the other sections are
  // already shown.
  const isRelatedLoading = useSelector(getOtherProductsLoadingStateBySku(productSKU));
  // Kept here because the list opens the sheet, while the sheet, its sibling, closes itself.
  const [isServicesSheetOpen, setIsServicesSheetOpen] = useState(false);
  const {isInternalSeller, isVirtualService} = facts;
  // All three conditions have to hold. The strict comparison with 1 also hides the section when
  // the pickup field is missing.
  const isInStores = isInternalSeller && !isVirtualService && product.pickup_is_in_stock === 1;
  // Judged by the name of the topmost breadcrumb, with case taken into account. A path that starts
  // with 'TV' gives false, and so do missing or empty breadcrumbs.
  const isPhone = entry.breadcrumbs?.[0]?.name.includes('Telefoane') ?? false;
  // Prefers an open-box unit in the favourite store to a cheaper one elsewhere.
  const {favoriteStore} = useGeneralState();
  // With units in stores 3, 8 and 5 and the favourite store 8, the second unit is shown. Without a
  // favourite store, or without a unit in it, the first one is. An empty list gives undefined,
  // which is never rendered, because the section below requires a unit.
  const shownResealed =
    facts.resealedOffers.find(({stock}) => stock.store_availability_location.id === favoriteStore?.storeId) ??
    facts.resealedOffers[0];

  // The counts are compared with 0 because a bare `0 &&` would render the number itself, which
  // React Native doesn't accept outside a Text. The refs for 'related' and 'resealed' sit on plain
  // Views around their content, so 'related' stays attached while the skeleton gives way to the
  // products.
  return (
    <>
      {product.brand_logo && <BrandBlock logo={product.brand_logo} link={product.brand_link} />}
      {isInStores && getFeatureFlagValue('favoriteStoreInPDP') && (
        <ProductReservationStock reservationAvailability productSku={product.sku} onButtonPress={reserve} />
      )}
      <ProductServicesList
        services={choices.services}
        selectedServices={choices.selectedServices}
        onServiceSelect={choices.selectService}
        onOpenServices={() => setIsServicesSheetOpen(true)}
      />
      <ServicesSheet
        visible={isServicesSheetOpen}
        services={choices.services}
        selectedServices={choices.selectedServices}
        onServiceSelect={choices.selectService}
        onClose={() => setIsServicesSheetOpen(false)}
      />
      <ProductBenefits benefits={benefitsOfSeller(product.label_actions_serialized, facts.sellerInfo)} />
      {isInternalSeller && (
        <InstalmentsBlock
          ref={scroll.sectionRef('instalments')}
          product={product}
          paymentMethods={extras.paymentMethods}
          isLoading={extras.isLoanLoading}
          onAdd={addToCart}
          disableBackAction={disableBackAction}
        />
      )}
      {isPhone && getFeatureFlagValue('buyBackConfig') && (
        <LinkRow
          icon={<Icons.BuyBackIcon width={24} height={24} />}
          testID="Product/BuyBack"
          onPress={openBuyBack}
        >
          <Text variant="label">Program Buy Back</Text>
        </LinkRow>
      )}
      <View ref={scroll.sectionRef('related')}>
        {isRelatedLoading ? (
          <SkeletonOffers />
        ) : (
          <VMRelatedProducts
            productSKU={productSKU}
            prepayProduct={false}
            visibleFields={['crossSell', 'upSell']}
            compare={compare}
            onExpandCrossSellItem={scroll.showAccessories}
            onCollapseCrossSellItem={scroll.leaveAccessories}
          />
        )}
      </View>
      <VMMenuItems containerStyle={besideCards} isBoldText onPress={openDetails}>
        {detailsMenu}
      </VMMenuItems>
      <VoucherBlock ref={scroll.sectionRef('voucher')} choices={choices} formRef={voucherForm} />
      {facts.otherOffersProductsNumber > 0 && (
        <Section title={t('product:otherOffers')} count={productCount(facts.otherOffersProductsNumber)}>
          <VendorList
            isPreviewMode
            offers={getOtherOffers(product.offers)}
            sku={product.sku}
            productName={product.name}
            productImage={product.image}
            specialCampaignIds={facts.isSpecialCampaignSellers}
            benefits={product.label_actions_serialized}
          />
        </Section>
      )}
      {facts.resealedOffers.length > 0 && (
        <View ref={scroll.sectionRef('resealed')}>
          <VMResealedProduct
            resealedProduct={shownResealed}
            allResealedProducts={facts.resealedOffers}
            imageURI={getImagePath(product.small_image)}
            productFullName={product.name}
            resealedLabel={product.resealed_label}
          />
        </View>
      )}
      {extras.bundlesData && <VMPromoPack bundlesData={extras.bundlesData} sellerInfo={facts.sellerInfo} />}
      <CommunitySections
        productSKU={productSKU}
        product={product}
        summary={entry.reviews_summary}
        reviewsImages={extras.reviewsImages}
        scroll={scroll}
      />
    </>
  );
}
