import {besideCards} from '@/features/menus/VMMenuItems/besideCards';
import {VMMenuItems} from '@/features/menus/VMMenuItems/VMMenuItems';
import {isMarketplaceSeller} from '@/features/product/model/offers';
import type {Seller} from '@/models/catalogue';
import type {ReviewsSummaryItem} from '@/models/reviews';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

interface VendorMenuProps {
  seller: Seller;
  summary?: ReviewsSummaryItem;
}

const REVIEWS = 'Recenzii';

/** The way to the seller's reviews and to his terms. */
export function VendorMenu({seller, summary}: VendorMenuProps) {
  const navigation = useAppNavigation();
  const texts = [
    {description: 'Descriere magazin', htmlSource: seller.description},
    {description: 'Politica de livrare', htmlSource: seller.shipping_info},
    {description: 'Politica de returnare', htmlSource: seller.rma_info},
    {description: 'Politica de confidentialitate', htmlSource: seller.customer_confidentiality_info},
    {description: 'Garantie produse', htmlSource: seller.warranty_info},
  ];
  const reviews = {
    description: REVIEWS,
    htmlSource: undefined,
    counter: summary?.reviews.value,
    visible: isMarketplaceSeller(seller),
  };

  return (
    <VMMenuItems
      isBoldText
      containerStyle={besideCards}
      onPress={({description, htmlSource = ''}) => {
        if (description === REVIEWS) {
          navigation.navigate(ScreenRoutes.VendorReviews, {
            title: REVIEWS,
            sellerId: seller.id,
            reviewsSummaries: summary,
          });
        } else {
          navigation.navigate(ScreenRoutes.StaticPageScreen, {title: description, htmlSource});
        }
      }}
    >
      {[{children: [reviews, ...texts].map(entry => ({...entry, hasArrow: true}))}]}
    </VMMenuItems>
  );
}
