/*
 * Presents one open-box offer in a section of the product page, under a card with the return
 * policy. The title counts all such offers, and if there are several, a link opens a screen with
 * the whole list. The parent picks the offer to show.
 */
import {StyleSheet, View} from 'react-native';

import {SectionLink} from '@/features/products/SectionLink';
import {ResealedOfferCard} from '@/features/resealed/ResealedOfferCard';
import {t} from '@/i18n';
import type {ProductBenefit, ResealedOffer} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

import {ResealedReturnPolicy} from './ResealedReturnPolicy';
import {productCount, Section} from '../Section';

interface VMResealedProductProps {
  /** The offer to show. */
  resealedProduct: ResealedOffer;
  /**
   * Includes the offer shown, so a count of 1 means there are no others.
   */
  allResealedProducts: ResealedOffer[];
  imageURI: string;
  productFullName: string;
  resealedLabel?: ProductBenefit;
}

/** An open-box offer of the product, with a link to the others. */
export function VMResealedProduct({
  resealedProduct,
  allResealedProducts,
  ...product
}: VMResealedProductProps) {
  const navigation = useAppNavigation();
  // These also stay grouped in product, which is spread onto the offer card. A prop added to the
  // interface therefore reaches the card too, unless it is taken out above.
  const {imageURI, productFullName, resealedLabel} = product;
  // With 2 offers the title counts 2 and the link appears; with 1 it is left out.
  const count = allResealedProducts.length;

  return (
    <Section title={t('product:resealedProductsTitle')} count={productCount(count)}>
      <View style={styles.cards}>
        <ResealedReturnPolicy />
        <ResealedOfferCard resealedProduct={resealedProduct} {...product} />
      </View>
      {count > 1 && (
        <SectionLink
          testID="Product/AllResealed"
          onPress={() =>
            navigation.navigate(ScreenRoutes.ResealedProductsScreen, {
              allResealedProducts,
              imageURI,
              productName: productFullName,
              resealedLabel,
            })
          }
        >
          {t('product:viewMoreResealedProducts')}
        </SectionLink>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({cards: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE}});
