import {
  extraServices,
  optionsOfService,
  type ProductService,
  type ServicesLinks,
} from '@/features/products/model/ServicesLinks';
import type {ServiceType} from '@/models/product';

/** A selected service, and possibly one of its options. */
export type ServiceChoice = {sku: string; extraSku?: string};
export type ServiceChoices = {[kind in ServiceType]?: ServiceChoice};

/** The options of a service, without the environment fund's voucher. */
export const extraOptionsOf = (service: ProductService): ProductService[] =>
  extraServices(optionsOfService(service)).flatMap(([, options]) => options);

type ChosenService = {kind: ServiceType; service: ProductService; extra?: ProductService};

/** The selected services, in the order of the offers. */
export const chosenServices = (services: ServicesLinks, choices: ServiceChoices): ChosenService[] =>
  extraServices(services).flatMap(([kind, options]) => {
    const choice = choices[kind];
    const service = options.find(({sku}) => sku === choice?.sku);
    const extra = service && extraOptionsOf(service).find(({sku}) => sku === choice?.extraSku);
    return service ? [{kind, service, extra}] : [];
  });

/** Services come before their options. */
export const chosenSkus = (chosen: ChosenService[]): string[] => [
  ...chosen.map(({service}) => service.sku),
  ...chosen.flatMap(({extra}) => extra?.sku ?? []),
];

/** Sorted by price. Offers without a price compare as equal. */
export const byPrice = (options: readonly ProductService[]): ProductService[] =>
  [...options].sort((one, other) => Number(one.price) - Number(other.price) || 0);
