/*
 * Checks how services are grouped by kind and how the fund's voucher is kept out of the groups but
 * can still be looked up.
 */
import type {ServiceLinks} from '@/models/product';

import {extraServices, fundVoucherOf, ServicesLinks} from './ServicesLinks';

test('services keep their order, and the voucher of the environment fund stands apart', () => {
  const service = (sku: string, url_key = sku) => ({sku, name: sku, url_key});
  const services = new ServicesLinks({
    install: [service('MONTAJ')],
    buyback: [service('AFM', 'rabla-afm'), service('PRELUARE')],
    delivery: [service('AFM2', 'rabla-afm')],
  });
  // `delivery` holds nothing but a voucher, so the whole kind drops out once vouchers are
  // filtered. The lookup reads `buyback` alone, hence AFM and not AFM2.
  expect(extraServices(services).map(([kind, options]) => [kind, options.map(({sku}) => sku)])).toEqual([
    ['install', ['MONTAJ']],
    ['buyback', ['PRELUARE']],
  ]);
  expect(fundVoucherOf(services)?.sku).toBe('AFM');
  const none: ServiceLinks[] = [[], {}];
  expect(none.map(links => extraServices(new ServicesLinks(links)))).toEqual([[], []]);
});
