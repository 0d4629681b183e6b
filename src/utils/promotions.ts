import {SortingOptionsEnum, type SortingOption} from '@/constants/sorting';
import type {PromotionCampaignData, PromotionCategory, PromotionProduct} from '@/models/promotions';

import {toBani} from './prices';

type Products = PromotionCampaignData['products'] | null | undefined;

const discount = ({price, final_price}: PromotionProduct) => toBani(price) - toBani(final_price);

/** How a campaign page orders its products, by the label of the chosen row. */
const ORDERS: Readonly<Record<string, (first: PromotionProduct, second: PromotionProduct) => number>> = {
  [SortingOptionsEnum.implicit]: () => 0,
  [SortingOptionsEnum.ascPrice]: (first, second) => first.final_price - second.final_price,
  [SortingOptionsEnum.descDiscount]: (first, second) => discount(second) - discount(first),
};

/** A section's products in the chosen order; products that tie keep the campaign's own order. */
export const configurePromotionsSectionProducts = (
  section: Pick<PromotionCategory, 'product_ids'>,
  sortOption: Pick<SortingOption, 'label'>,
  productsById: Products,
): PromotionProduct[] => {
  const order = ORDERS[sortOption.label];
  const known = (productsById ?? {}) as Readonly<Record<string, PromotionProduct | undefined>>;
  return order ? (section.product_ids ?? []).flatMap(id => known[id] ?? []).sort(order) : [];
};
