import {BUYBACK_KEYS} from '@/constants/constants';
import type {ServiceLinks, ServiceRecord, ServiceType} from '@/models/product';

/** One extra service, with the kind that it is listed under. */
export type ProductService = ServiceRecord & {productServiceType: ServiceType};

/** The extra services that go with a product or with another service, by kind, in the order of the answer. */
export class ServicesLinks {
  readonly servicesList: ReadonlyMap<ServiceType, readonly ProductService[]>;

  constructor(links?: ServiceLinks | null) {
    const kinds = Object.entries(links ?? {}) as [ServiceType, ServiceRecord[] | undefined][];
    this.servicesList = new Map(
      kinds.map(([kind, records]) => [
        kind,
        (records ?? []).map(record => ({...record, productServiceType: kind})),
      ]),
    );
  }
}

/** Whether a service is the environment fund's voucher. */
export const isFundVoucher = ({url_key = ''}: {url_key?: string}) => BUYBACK_KEYS.includes(url_key);

/** The services of each kind that has any, without the environment fund's voucher, which is offered apart. */
export const extraServices = (services: ServicesLinks): [ServiceType, ProductService[]][] =>
  [...services.servicesList]
    .map(([kind, options]): [ServiceType, ProductService[]] => [
      kind,
      options.filter(option => !isFundVoucher(option)),
    ])
    .filter(([, options]) => options.length > 0);

/** The environment fund's voucher, when the product can be bought with one. */
export const fundVoucherOf = (services: ServicesLinks): ProductService | undefined =>
  services.servicesList.get('buyback')?.find(isFundVoucher);

/** The options of a service. */
export const optionsOfService = (service: ServiceRecord): ServicesLinks =>
  new ServicesLinks(service.product_links ?? service.add_to_cart_available_links);
