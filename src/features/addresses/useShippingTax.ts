import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {Num} from '@/models/common';
import type {CustomerAddress} from '@/models/customer';
import {toBani} from '@/utils/prices';

type TaxAnswer = {data?: {tax_total?: {value?: Num}}};

/** What a delivery to a locality costs on top of the transport, in lei. */
async function getShippingTax(city: string, region: string): Promise<Num | null> {
  const {data} = await orvikAxiosInstance.get<TaxAnswer>(
    pathOf`/checkout/shipping-tax/location?city=${city}&region=${region}`,
  );
  return data?.data?.tax_total?.value ?? null;
}

type Place = Pick<CustomerAddress, 'city' | 'region'> | null | undefined;

/** The extra transport charge for a place; undefined when there is none, or while it loads. */
export function useShippingTax(place: Place): Num | undefined {
  const {city = '', region = ''} = place ?? {};
  const {data: tax} = useRequest(['shippingTax', city, region], () => getShippingTax(city, region), {
    isEnabled: city !== '' && region !== '',
  });
  return tax && toBani(tax) ? tax : undefined;
}
