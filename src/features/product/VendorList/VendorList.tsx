/*
 * Shows a card for each offer of a product and connects it to the cart and to the seller's page.
 * In preview mode only the first few appear, with a link that hands all offers and the other props
 * to the full list's screen. One addingSellerId is shared by the cards, so the progress shows on
 * the card whose seller it names.
 */
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {ProductBenefit, ProductOffer} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {benefitsOfSeller} from '../model/offers';
import {useOpenSeller} from '../useOpenSeller';
import {useAddOffer} from './useAddOffer';
import {VendorProductCard} from './VendorProductCard';

/**
 * With five offers the preview shows three and the link; with exactly three there is no link.
 */
const PREVIEW_OFFERS_NR = 3;

interface VendorListProps {
  offers: ProductOffer[];
  /** The first offers only, and the way to the others. */
  isPreviewMode?: boolean;
  sku: string;
  /**
   * Not shown here, only passed on to the screen with all offers.
   */
  productName?: string;
  productImage?: string;
  /**
   * Compared with the ids of sellers, to label their offers.
   */
  specialCampaignIds?: number[];
  /** All benefits of the product, whoever grants them. */
  benefits?: ProductBenefit[];
}

/** The same product from other sellers, each offer with its own cart button. */
export function VendorList({offers, isPreviewMode = false, ...product}: VendorListProps) {
  // The rest object stays whole because the link spreads it into the route params: a prop that is
  // added to VendorListProps travels along, unless it is taken out in the signature.
  const {sku, productImage, specialCampaignIds = [], benefits} = product;
  const {colors} = useTheme();
  const navigation = useAppNavigation();
  const openSeller = useOpenSeller();
  const {addingSellerId, add} = useAddOffer(sku);
  const shown = isPreviewMode ? offers.slice(0, PREVIEW_OFFERS_NR) : offers;

  // The position in the key keeps two offers of one seller apart. Without benefits the card gets
  // undefined, and nothing is filtered.
  return (
    <View style={styles.list}>
      {shown.map((offer, position) => (
        <VendorProductCard
          key={`${offer.seller.id}-${position}`}
          offer={offer}
          productImage={productImage}
          benefits={benefits && benefitsOfSeller(benefits, offer.seller)}
          hasSpecialCampaignLabel={specialCampaignIds.includes(offer.seller.id)}
          isAdding={addingSellerId === offer.seller.id}
          onAdd={() => void add(offer.seller.id)}
          onPressSellerName={() => openSeller(offer.seller.url_key)}
        />
      ))}
      {offers.length > shown.length && (
        <Touchable
          testID="Product/AllOffers"
          style={styles.more}
          onPress={() => navigation.navigate(ScreenRoutes.VendorsProductsScreen, {offers, ...product})}
        >
          <Text variant="label">{t('product:viewMoreProducts')}</Text>
          <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {gap: SMALL_SIZE},
  more: {minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
});
