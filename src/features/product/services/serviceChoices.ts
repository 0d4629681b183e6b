import type {ServiceType} from '@/models/product';

import {
  extraServices,
  furtherServices,
  type ProductService,
  type ServicesLinks,
} from '../model/ServicesLinks';

/** One option of a kind of service, and perhaps one of the choices that it opens up. */
export type ServiceChoice = {sku: string; extraSku?: string};
export type ServiceChoices = {[kind in ServiceType]?: ServiceChoice};

/** The choices that open up with a service, without the environment fund's voucher. */
export const extraOptionsOf = (service: ProductService): ProductService[] =>
  extraServices(furtherServices(service)).flatMap(([, options]) => options);

export type ChosenService = {kind: ServiceType; service: ProductService; extra?: ProductService};

/** What was chosen, in the order in which the services are offered. */
export const chosenServices = (services: ServicesLinks, choices: ServiceChoices): ChosenService[] =>
  extraServices(services).flatMap(([kind, options]) => {
    const choice = choices[kind];
    const service = options.find(({sku}) => sku === choice?.sku);
    const extra = service && extraOptionsOf(service).find(({sku}) => sku === choice?.extraSku);
    return service ? [{kind, service, extra}] : [];
  });

/** The services before the choices that they open up. */
export const chosenSkus = (chosen: ChosenService[]): string[] => [
  ...chosen.map(({service}) => service.sku),
  ...chosen.flatMap(({extra}) => extra?.sku ?? []),
];

/** The cheapest first; one without a price keeps its place as well as it can. */
export const byPrice = (options: readonly ProductService[]): ProductService[] =>
  [...options].sort((one, other) => Number(one.price) - Number(other.price) || 0);
