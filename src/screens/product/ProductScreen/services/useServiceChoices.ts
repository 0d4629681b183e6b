/*
 * Keeps the selection in state by kind of service, and derives from it on each render the skus for
 * the cart. Skus that aren't among the offered services are left out of selectedSkus by
 * chosenServices.
 */
import {useState} from 'react';

import {fundVoucherOf, ServicesLinks} from '@/features/products/model/ServicesLinks';
import type {CatalogProduct, ServiceType} from '@/models/product';

import {chosenServices, chosenSkus, type ServiceChoice, type ServiceChoices} from './serviceChoices';

/** The services available for one of the shop's own products, and the selected ones. */
export function useServiceChoices(product: CatalogProduct | undefined, isInternalSeller: boolean) {
  const [selectedServices, setSelectedServices] = useState<ServiceChoices>({});
  const services = new ServicesLinks(isInternalSeller ? product?.product_links : undefined);
  return {
    services,
    fundVoucher: fundVoucherOf(services),
    selectedServices,
    selectedSkus: chosenSkus(chosenServices(services, selectedServices)),
    // The updater form builds on the latest state, so that two selections in quick succession are
    // both kept.
    selectService: (kind: ServiceType, choice: ServiceChoice | undefined) =>
      setSelectedServices(choices => ({...choices, [kind]: choice})),
  };
}
