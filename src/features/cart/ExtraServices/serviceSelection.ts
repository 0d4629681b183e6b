import type {CartServiceOffer} from '@/models/cart';

type ByCategory = {[category: string]: CartServiceOffer};

/** At most one service per category, with at most one of its options. */
export type ServiceSelection = {services: ByCategory; options: ByCategory};

export const nothingSelected: ServiceSelection = {services: {}, options: {}};

/** Selects an offer in its category, or deselects it. */
function toggle(choices: ByCategory, category: string, offer: CartServiceOffer): ByCategory {
  if (choices[category]?.sku !== offer.sku) {
    return {...choices, [category]: offer};
  }
  const {[category]: _unchosen, ...others} = choices;
  return others;
}

/** Changing a service resets all selected options. */
export const toggleService = (
  {services}: ServiceSelection,
  category: string,
  service: CartServiceOffer,
): ServiceSelection => ({services: toggle(services, category, service), options: {}});

export const toggleOption = (
  {services, options}: ServiceSelection,
  category: string,
  option: CartServiceOffer,
): ServiceSelection => ({services, options: toggle(options, category, option)});

/** The services before their options. */
export const selectedOffers = ({services, options}: ServiceSelection): CartServiceOffer[] => [
  ...Object.values(services),
  ...Object.values(options),
];
