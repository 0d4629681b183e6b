import {SortingOptionsEnum, type SortingOption} from '@/constants/sorting';
import type {PromotionCampaignData, PromotionCategory, PromotionProduct} from '@/models/promotions';

import {toBani} from './prices';

type Products = PromotionCampaignData['products'] | null | undefined;

const discount = ({price, final_price}: PromotionProduct) => toBani(price) - toBani(final_price);

/** Compare functions of a campaign's products, by the label of the sorting option. */
const ORDERS: Readonly<Record<string, (first: PromotionProduct, second: PromotionProduct) => number>> = {
  [SortingOptionsEnum.implicit]: () => 0,
  [SortingOptionsEnum.ascPrice]: (first, second) => first.final_price - second.final_price,
  [SortingOptionsEnum.descDiscount]: (first, second) => discount(second) - discount(first),
};

/** Sorts the products of a campaign's section. */
export const configurePromotionsSectionProducts = (
  section: Pick<PromotionCategory, 'product_ids'>,
  sortOption: Pick<SortingOption, 'label'>,
  productsById: Products,
): PromotionProduct[] => {
  const order = ORDERS[sortOption.label];
  const known = (productsById ?? {}) as Readonly<Record<string, PromotionProduct | undefined>>;
  return order ? (section.product_ids ?? []).flatMap(id => known[id] ?? []).sort(order) : [];
};
