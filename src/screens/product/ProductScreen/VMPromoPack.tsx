/*
 * Shows the first bundle of a product as a card and, if there are more, their number and a link
 * that passes all the bundle data on to the packs screen.
 */
import {PackCard} from '@/features/packs/PackCard';
import {SectionLink} from '@/features/products/SectionLink';
import {t} from '@/i18n';
import type {BundlesData, OfferSeller} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

import {Section} from './Section';

interface VMPromoPackProps {
  /**
   * Has to hold at least one bundle, because the first is given to the card without a test.
   */
  bundlesData: BundlesData;
  sellerInfo?: OfferSeller;
}

/** The first pack that a product is sold in, and the way to the others. */
export function VMPromoPack({bundlesData, sellerInfo}: VMPromoPackProps) {
  const navigation = useAppNavigation();
  const {product, bundles} = bundlesData;
  // Three bundles give the count "(3 pachete)" and the link, a single one gives neither.
  const hasMore = bundles.length > 1;
  return (
    <Section title="Cumpara impreuna" count={hasMore ? `(${bundles.length} pachete)` : undefined}>
      <PackCard product={product} pack={bundles[0]} sellerInfo={sellerInfo} />
      {hasMore && (
        <SectionLink
          testID="Product/AllPacks"
          onPress={() => navigation.navigate(ScreenRoutes.PromoPacksScreen, {bundlesData, sellerInfo})}
        >
          {t('product:viewMorePacks')}
        </SectionLink>
      )}
    </Section>
  );
}
