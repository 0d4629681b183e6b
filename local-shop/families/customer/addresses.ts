/*
 * Keeps the address book of a signed-in customer and looks up companies by fiscal code in a fixed
 * table. A body is checked field by field for the kind of its values, then for its place, and only
 * then becomes a stored address with an id and default flags. The routes change the account's list
 * in place. Checking and saving are exported, so addresses that arrive by other ways can take the
 * same steps.
 */
import type {FastifyInstance, FastifyRequest} from 'fastify';

import type {CompanyVatInfo, CustomerAddress} from '../../../src/models/customer';
import {refuse} from '../../core/refusals';
import {bodyRecord, bodyText, requireCustomer} from '../../core/requests';
import {citiesOf, findRegion, samePlace} from '../../world/places';
import type {World} from '../../world/World';

const COMPANIES: Record<string, CompanyVatInfo> = {
  '12345674': {
    is_valid: true,
    company_fiscal_code: 'RO12345674',
    company: 'ATELIER POPESCU SRL',
    company_reg_no: 'J40/1234/2019',
    street: 'Calea Mosilor 122, parter',
    region: 'MUNICIPIUL BUCURESTI',
    city: 'BUCURESTI SECTOR 2',
  },
  '23456783': {
    is_valid: true,
    company_fiscal_code: '23456783',
    company: 'FERMA DIN DEAL SRL',
    company_reg_no: '-/-/-',
    region: 'JUD. CLUJ',
    city: 'MUN. CLUJ-NAPOCA',
  },
  '34567892': {
    is_valid: true,
    company_fiscal_code: 'RO34567892',
    company: 'LIBRARIA DIN COLT SRL',
    company_reg_no: 'J22/345/2021',
    street: 'Str. Palat 3C',
    region: 'JUD. IASI',
    city: 'MUN. IASI',
  },
  '99999992': {is_valid: false},
};

export function registerAddresses(app: FastifyInstance, world: World) {
  // The routes rely on getting the account's own list here: they push, replace and splice in it,
  // and no later step writes it back.
  const addressesOf = (request: FastifyRequest) => world.accounts.of(requireCustomer(request)).addresses;

  app.get('/customer-management/address', async request => ({addresses: addressesOf(request)}));

  app.post('/customer-management/address', async request => {
    const address = saveToAccount(addressesOf(request), bodyRecord(request), world.carts.nextItemId());
    return {data: [address]};
  });

  app.put<{Params: {id: string}}>('/customer-management/address/:id', async request => {
    const addresses = addressesOf(request);
    const known = findAddress(addresses, request.params.id);
    // Checked before the list is touched, so a refused body leaves the known address as it was.
    // The new address replaces the old one whole; fields missing from the body are not carried
    // over.
    const address = savedAddress(bodyRecord(request), known.id);
    addresses[addresses.indexOf(known)] = address;
    keepOneDefault(addresses, address);
    return {data: [address]};
  });

  app.delete<{Params: {id: string}}>('/customer-management/address/:id', async request => {
    const addresses = addressesOf(request);
    addresses.splice(addresses.indexOf(findAddress(addresses, request.params.id)), 1);
    return {};
  });

  app.get<{Params: {fiscalCode: string}}>(
    '/customer-management/customer/validate-company-vat/:fiscalCode',
    async request => {
      // Only the digits count, so `RO12345674` and `12345674` find the same entry. An unknown code
      // gives an empty record, while a listed invalid one is answered with `is_valid: false`.
      const data = COMPANIES[request.params.fiscalCode.replace(/\D/g, '')];
      return data ? {data} : {};
    },
  );
}

export function saveToAccount(addresses: CustomerAddress[], body: Record<string, unknown>, id: number) {
  // The list is tested for emptiness before the push. The first address becomes the default for
  // billing and shipping, whatever the body says.
  const address = savedAddress(body, id, addresses.length === 0);
  addresses.push(address);
  keepOneDefault(addresses, address);
  return address;
}

function savedAddress(body: Record<string, unknown>, id: CustomerAddress['id'], isFirst = false) {
  // The first three are taken out only to be left behind: they pass the check but are not stored
  // with the address.
  const {saveAddress, same_as_shipping, address_type, ...address} = checkAddress(body);
  // Fields after the spread win, so an `id` in the body never replaces the given one, and a
  // missing flag is stored as `false`.
  return {
    ...address,
    id,
    default_billing: address.default_billing === true || isFirst,
    default_shipping: address.default_shipping === true || isFirst,
  };
}

function findAddress(addresses: CustomerAddress[], id: string): CustomerAddress {
  // The id in the path is text while a stored one may be a number, so both are compared as text.
  const address = addresses.find(known => String(known.id) === id);
  if (!address) {
    throw refuse(404, 'Adresa nu există.');
  }
  return address;
}

/**
 * Keeps at most one default per flag. The addresses are compared by identity, so `changed` must be
 * the very object that is in the list. If it doesn't carry a flag, the others keep theirs.
 */
function keepOneDefault(addresses: CustomerAddress[], changed: CustomerAddress) {
  for (const flag of ['default_billing', 'default_shipping'] as const) {
    if (changed[flag]) {
      addresses.filter(address => address !== changed).forEach(address => (address[flag] = false));
    }
  }
}

type Test = (value: unknown) => boolean;

const isText: Test = value => typeof value === 'string' && value.length <= 255;
const isSwitch: Test = value => typeof value === 'boolean';
const isId: Test = value => typeof value === 'number' || isText(value);
/**
 * `includes` compares without conversion, so the text "1" is refused where the number 1 is
 * allowed.
 */
const isOneOf =
  (...values: unknown[]): Test =>
  value =>
    values.includes(value);

/**
 * The type demands a test for each key of an address, so a field added to the model doesn't
 * compile until it has one here.
 */
const ADDRESS_FIELDS: Record<keyof CustomerAddress, Test> = {
  id: value => value === null || isId(value),
  customer_type: isOneOf(1, 2),
  first_name: isText,
  last_name: isText,
  email: isText,
  telephone: isText,
  country: isText,
  country_code: isText,
  region: isText,
  city: isText,
  street: isText,
  zip_code: isText,
  company: isText,
  company_fiscal_code: isText,
  company_reg_no: isText,
  company_bank: isText,
  company_iban: isText,
  default_billing: isSwitch,
  default_shipping: isSwitch,
  saveAddress: isSwitch,
  same_as_shipping: isSwitch,
  address_type: isOneOf(1, 2),
  store_location_id: isId,
  warehouse_id: isId,
  same_day: isOneOf(true, false, 0, 1),
  full_name: isText,
  // `null` stands for no date; a text must be one that `Date.parse` can read.
  delivery_date: value => value === null || (isText(value) && !Number.isNaN(Date.parse(String(value)))),
  delivery_method: isOneOf('abroad_delivery'),
  // `typeof null` is "object" too, so it has to be ruled out separately.
  delivery_method_options: value => typeof value === 'object' && value !== null,
};

/** The address in a body, whose fields may all be missing but not be anything else than an address holds. */
export function readAddress(body: Record<string, unknown>): CustomerAddress {
  // Only `undefined` counts as missing: a `null` is refused unless the field's test allows it.
  // Keys that the table doesn't have are not looked at.
  for (const [key, isRight] of Object.entries(ADDRESS_FIELDS)) {
    if (body[key] !== undefined && !isRight(body[key])) {
      throw refuse(400, `"${key}" is not what an address holds there.`);
    }
  }
  // The same object, not a copy, with unknown keys still on it.
  return body;
}

/** An address that a courier can find: in Romania its county and locality are those of the shop's lists. */
export function checkAddress(body: Record<string, unknown>): CustomerAddress {
  const address = readAddress(body);
  // Stands before the test of the country, so the street is read for addresses abroad too.
  bodyText(body, 'street');
  // A missing country code counts as Romania. For other countries region and city stay as they
  // were typed.
  if ((address.country_code ?? 'RO') !== 'RO') {
    return address;
  }
  const region = findRegion(bodyText(body, 'region'));
  if (!region) {
    throw refuse(400, `Județul "${address.region}" nu există.`);
  }
  // Searches only the county found above, so a locality that exists in another county is still
  // refused.
  const city = citiesOf(region.id)!.find(({name}) => samePlace(name, bodyText(body, 'city')));
  if (!city) {
    throw refuse(400, `Localitatea "${address.city}" nu există în județul ${region.name}.`);
  }
  // The spelling of the lists replaces what was typed, in a copy; the body keeps its own.
  return {...address, region: region.name, city: city.name};
}
