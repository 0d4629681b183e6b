/*
 * Lists the offers for one product as cards. Preview mode cuts the list and adds a link that
 * navigates to a screen with all the offers. The benefits come in for all sellers and are filtered
 * for each card, while a press on a seller's name goes through `useOpenSeller`.
 */
import {StyleSheet, View} from 'react-native';

import {benefitsOfSeller} from '@/features/products/model/offers';
import {SectionLink} from '@/features/products/SectionLink';
import {t} from '@/i18n';
import type {ProductBenefit, ProductOffer} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {SMALL_SIZE} from '@/theme/scaling';

import {useOpenSeller} from './useOpenSeller';
import {VendorProductCard} from './VendorProductCard';

const PREVIEW_OFFERS_NR = 3;

interface VendorListProps {
  offers: ProductOffer[];
  /** Shows only the first offers and a link to the others. */
  isPreviewMode?: boolean;
  sku: string;
  productName?: string;
  productImage?: string;
  /**
   * Ids of the sellers whose cards carry the campaign label.
   */
  specialCampaignIds?: number[];
  /** The benefits of all sellers. */
  benefits?: ProductBenefit[];
}

/** The same product from other sellers, each offer with its own cart button. */
export function VendorList({offers, isPreviewMode = false, ...product}: VendorListProps) {
  // `product` is kept whole as well as unpacked, because the link passes it on as route
  // parameters. `isPreviewMode` isn't part of it.
  const {sku, productImage, specialCampaignIds = [], benefits} = product;
  const navigation = useAppNavigation();
  const openSeller = useOpenSeller();
  // Five offers in preview mode give three cards, and the link appears because 5 > 3. With three
  // or fewer, or outside preview mode, the lengths are equal and there is no link.
  const shown = isPreviewMode ? offers.slice(0, PREVIEW_OFFERS_NR) : offers;

  return (
    <View style={styles.list}>
      {shown.map((offer, position) => (
        <VendorProductCard
          key={`${offer.seller.id}-${position}`}
          sku={sku}
          offer={offer}
          productImage={productImage}
          benefits={benefits && benefitsOfSeller(benefits, offer.seller)}
          hasSpecialCampaignLabel={specialCampaignIds.includes(offer.seller.id)}
          onPressSellerName={() => openSeller(offer.seller.url_key)}
        />
      ))}
      {offers.length > shown.length && (
        <SectionLink
          testID="Product/AllOffers"
          onPress={() => navigation.navigate(ScreenRoutes.VendorsProductsScreen, {offers, ...product})}
        >
          {t('product:viewMoreProducts')}
        </SectionLink>
      )}
    </View>
  );
}

const styles = StyleSheet.create({list: {gap: SMALL_SIZE}});
