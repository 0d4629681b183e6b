import {besideCards} from '@/features/menus/VMMenuItems/besideCards';
import {VMMenuItems} from '@/features/menus/VMMenuItems/VMMenuItems';
import {isMarketplaceSeller} from '@/features/products/model/offers';
import type {Seller} from '@/models/catalogue';
import type {ReviewsSummaryItem} from '@/models/reviews';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

interface VendorMenuProps {
  seller: Seller;
  summary?: ReviewsSummaryItem;
}

/** Links to the seller's reviews and terms. */
export function VendorMenu({seller, summary}: VendorMenuProps) {
  const navigation = useAppNavigation();

  const reviews = {
    description: 'Recenzii',
    hasArrow: true,
    counter: summary?.reviews.value,
    visible: isMarketplaceSeller(seller),
    open: () =>
      navigation.navigate(ScreenRoutes.VendorReviews, {
        title: 'Recenzii',
        sellerId: seller.id,
        reviewsSummaries: summary,
      }),
  };
  const textPage = (title: string, htmlSource = '') => ({
    description: title,
    hasArrow: true,
    open: () => navigation.navigate(ScreenRoutes.StaticPageScreen, {title, htmlSource}),
  });

  return (
    <VMMenuItems isBoldText containerStyle={besideCards} onPress={({open}) => open()}>
      {[
        {
          children: [
            reviews,
            textPage('Descriere magazin', seller.description),
            textPage('Politica de livrare', seller.shipping_info),
            textPage('Politica de returnare', seller.rma_info),
            textPage('Politica de confidentialitate', seller.customer_confidentiality_info),
            textPage('Garantie produse', seller.warranty_info),
          ],
        },
      ]}
    </VMMenuItems>
  );
}
