/*
 * Builds the accounts of the customers that the shop knows from the start. A fixed list of people
 * goes through one function that adds defaults and empty collections; the regular customer then
 * gets addresses, cards, vouchers and devices, and the customer with the waiting cart gets one
 * address. Card, voucher and login dates are counted from the moment passed in, so they move along
 * with the shop's clock. The account builder and the address template are exported, so code
 * elsewhere can make records of the same shape.
 */
import type {CartVoucher} from '../../../src/models/cart';
import type {Customer, CustomerAddress, NewsletterChoice} from '../../../src/models/customer';
import type {SavedPaymentCard} from '../../../src/models/payments';
import type {Account, DeviceLogin} from '../accounts/Accounts';
import {KNOWN_PEOPLE} from '../knownPeople';
import {CONSULTANT_STORE_ID} from '../stores';

/** One password for everybody whom the shop knows from the start. */
export const PASSWORD = 'Parola123!';

/**
 * The regular customer has to stay first, because regularAddresses reads PEOPLE[0] rather than
 * searching by id. A field left out here gets its default in newAccount if there is one there;
 * otherwise it stays undefined, as is_telephone_validated does for the customer without a phone.
 */
const PEOPLE: Customer[] = [
  {
    id: KNOWN_PEOPLE.regular,
    email: 'ana@example.com',
    first_name: 'Ana',
    last_name: 'Popescu',
    alias: 'Ana P.',
    telephone: '0722123456',
    is_telephone_validated: true,
    store_id: 1,
    has_promo: [{code: 'credit_promo'}],
    subscriptions: true,
  },
  {
    id: KNOWN_PEOPLE.newcomer,
    email: 'nou@example.com',
    first_name: 'Mihai',
    last_name: 'Ionescu',
    telephone: '0723000001',
    is_telephone_validated: true,
  },
  {
    id: KNOWN_PEOPLE.smsFactor,
    email: 'sms@example.com',
    first_name: 'Ioana',
    last_name: 'Marin',
    telephone: '0723000002',
    is_telephone_validated: true,
    mfa_sms: 1,
  },
  {
    id: KNOWN_PEOPLE.consultant,
    email: 'consultant@example.com',
    first_name: 'Radu',
    last_name: 'Stan',
    telephone: '0723000003',
    is_telephone_validated: true,
    sales_consultant_id: 501,
    store_id: CONSULTANT_STORE_ID,
  },
  {
    id: KNOWN_PEOPLE.consultantWithoutStore,
    email: 'consultant2@example.com',
    first_name: 'Dana',
    last_name: 'Neagu',
    telephone: '0723000008',
    is_telephone_validated: true,
    sales_consultant_id: 502,
  },
  {
    id: KNOWN_PEOPLE.phoneAgent,
    email: 'agent@example.com',
    first_name: 'Elena',
    last_name: 'Dima',
    telephone: '0723000004',
    is_telephone_validated: true,
    type: 'telesales',
  },
  {
    id: KNOWN_PEOPLE.withoutPhone,
    email: 'faratelefon@example.com',
    first_name: 'Vlad',
    last_name: 'Enache',
    telephone: '',
  },
  {
    id: KNOWN_PEOPLE.unconfirmedPhone,
    email: 'neconfirmat@example.com',
    first_name: 'Carmen',
    last_name: 'Lupu',
    telephone: '0723000005',
    is_telephone_validated: false,
  },
  {
    id: KNOWN_PEOPLE.waitingCart,
    email: 'cos@example.com',
    first_name: 'Sorin',
    last_name: 'Matei',
    telephone: '0723000006',
    is_telephone_validated: true,
  },
  {
    // Has no e-mail, so only consultants can find this customer, by the phone number.
    id: KNOWN_PEOPLE.withoutEmail,
    email: '',
    first_name: 'Ilie',
    last_name: 'Barbu',
    telephone: '0723000007',
    is_telephone_validated: true,
  },
];

/**
 * Each call builds new account objects, but the customer is copied only one level deep: the
 * regular customer's has_promo array is still the one in PEOPLE, so changing it in place would
 * show up in later calls.
 */
export function knownPeople(now: Date): Account[] {
  return PEOPLE.map(person => {
    const account = newAccount(person, PASSWORD);
    // The spread has to come first, since the four lists after it replace the empty ones from
    // newAccount.
    if (person.id === KNOWN_PEOPLE.regular) {
      return {
        ...account,
        addresses: regularAddresses(),
        cards: regularCards(now),
        vouchers: regularVouchers(now),
        devices: regularDevices(now),
      };
    }
    // Without an address added here the account would keep the empty list. The id 30 stays clear
    // of 21 to 25, which the regular customer's addresses use.
    return person.id === KNOWN_PEOPLE.waitingCart
      ? {...account, addresses: [{...homeOf(person), id: 30, default_billing: true, default_shipping: true}]}
      : account;
  });
}

/**
 * Defaults stand before the spread of the customer, so whatever the customer brings wins: store_id
 * 1 replaces null for the regular customer. A key that is present but undefined wins as well and
 * wipes out the default.
 */
export function newAccount(customer: Customer, password: string): Account {
  // The guid is derived from the customer's id, padded to twelve digits, so it is the same at
  // every start: id 7 gives c0ffee00-0000-4000-8000-000000000007. Campaign and newsletter choices
  // are copied one by one, because a shared object would let one customer's subscription change
  // everybody's.
  return {
    customer: {
      mfa_sms: 0,
      store_id: null,
      sales_consultant_id: null,
      has_promo: [],
      subscriptions: false,
      guids: [{guid: `c0ffee00-0000-4000-8000-${String(customer.id).padStart(12, '0')}`, is_main: true}],
      ...customer,
    },
    password,
    addresses: [],
    cards: [],
    vouchers: [],
    campaigns: CAMPAIGNS.map(choice => ({...choice})),
    newsletters: NEWSLETTERS.map(choice => ({...choice})),
    devices: [],
    favourites: [],
  };
}

/**
 * Position and the order field disagree here: the entry with order 2 comes first, so code that
 * goes by position shows another sequence than code that sorts. Names and descriptions may hold
 * HTML, links included.
 */
const CAMPAIGNS: NewsletterChoice[] = [
  {
    id: 12,
    order: 2,
    name: 'Oferte <b>personalizate</b> prin SMS, cu <a href="/garantie/pag/">aceste condiții</a>',
    subscribed: false,
    visible_in_checkout: false,
  },
  {
    id: 11,
    order: 1,
    name: 'Oferte speciale de la partenerii nostri',
    description:
      '<p>Îți trimitem cel mult <b>două</b> mesaje pe lună. Te poți dezabona oricând din această pagină.</p>' +
      '<p>Vezi și <a href="/garantie/pag/">cum îți păstrăm datele</a>.</p>',
    name_checkout: 'Vreau să primesc oferte speciale de la parteneri',
    subscribed: false,
  },
];

/**
 * Since newAccount copies these entries as they are, each new account starts subscribed to id 3
 * and not to id 2.
 */
const NEWSLETTERS: NewsletterChoice[] = [
  {id: 3, order: 2, name: 'Noutăți din <i>magazinul preferat</i>', subscribed: true},
  {
    id: 2,
    order: 1,
    name: 'Newsletter săptămânal cu promoții',
    name_checkout: 'Vreau să aflu primul despre promoții',
    description_checkout: 'Un e-mail pe săptămână, cu reducerile de care merită să știi.',
    subscribed: false,
  },
];

/**
 * Combines the person's own name and contact details with one fixed address. It sets neither an id
 * nor the default flags, so callers have to add them. Region and city are spelled as in the county
 * list of places.ts, cedilla included.
 */
export const homeOf = ({first_name, last_name, email, telephone}: Customer): CustomerAddress => ({
  customer_type: 1,
  first_name,
  last_name,
  email,
  telephone,
  country: 'Romania',
  country_code: 'RO',
  region: 'Bucureşti',
  city: 'BUCURESTI SECTOR 2',
  street: 'Str. Viitorului 18, ap. 4',
  zip_code: '020602',
});

/**
 * Only address 21 is the default, for both billing and shipping. The others must say false
 * themselves or through the company template, because the home template carries no flags.
 */
function regularAddresses(): CustomerAddress[] {
  const home = homeOf(PEOPLE[0]);
  // The const assertion keeps the literal type 2; without it the property would widen to number
  // and no longer fit a field that takes only certain numbers.
  const company = {...home, customer_type: 2 as const, default_billing: false, default_shipping: false};
  // In each entry the template is spread first, so that the fields after it replace its values.
  // The second company address differs in having an empty company name and a fiscal code without
  // the RO prefix; address 24 is the one abroad, with a foreign phone number.
  return [
    {...home, id: 21, default_billing: true, default_shipping: true},
    {
      ...company,
      id: 22,
      company: 'Atelier Popescu SRL',
      company_fiscal_code: 'RO12345674',
      company_reg_no: 'J40/1234/2019',
      company_bank: 'Banca Centrală de Comerț',
      company_iban: 'RO49AAAA1B31007593840000',
      street: 'Calea Moșilor 122, parter',
    },
    {
      ...company,
      id: 23,
      company: '',
      company_fiscal_code: '12345674',
      region: 'Ilfov',
      city: 'Voluntari',
      street: 'Str. Depozitului 3',
    },
    {
      ...home,
      id: 24,
      default_billing: false,
      default_shipping: false,
      first_name: 'Maria',
      country: 'Germania',
      country_code: 'DE',
      region: 'Bayern',
      city: 'München',
      street: 'Lindenstraße 7',
      zip_code: '80331',
      telephone: '+4915112345678',
    },
    {
      ...home,
      id: 25,
      default_billing: false,
      default_shipping: false,
      first_name: 'Gheorghe',
      telephone: '0744555666',
      region: 'Cluj',
      city: 'Cluj-Napoca',
      street: 'Str. Memorandumului 12, bl. C, ap. 21',
      zip_code: '400114',
    },
  ];
}

/**
 * Only the year moves, so the state of each card doesn't depend on the day. In 2025 the first two
 * end in April 2027 and September 2028, while the third ended in June 2024 and is expired all
 * year.
 */
function regularCards(now: Date): SavedPaymentCard[] {
  const year = now.getFullYear();
  return [
    {id: 61, cc_mask: '4111 **** **** 1111', cc_exp_date: `${year + 2}-04-30`, is_default: true},
    {
      id: 62,
      cc_mask: '5500 **** **** 0004',
      cc_exp_date: `${year + 3}-09-30`,
      is_default: false,
      installments: [3, 6],
    },
    {id: 63, cc_mask: '4000 **** **** 0002', cc_exp_date: `${year - 1}-06-30`, is_default: false},
  ];
}

/**
 * The status is fixed text and isn't worked out from the date. In 2025 ANA50 ends on 2025-12-31
 * and TOAMNA20 ended on 2024-11-30.
 */
function regularVouchers(now: Date): CartVoucher[] {
  const year = now.getFullYear();
  // The entries differ in shape, and readers have to cope with that: one date includes a time, one
  // is empty, the last voucher has no status, and its value is a string that needs converting
  // before any sum.
  return [
    {
      code: 'ANA50',
      title: '50 de lei pentru clienții fideli',
      description: 'Mulțumim că ne ești alături de trei ani.',
      expiration_date: `${year}-12-31 23:59:00`,
      discount_type: 4,
      discount_value: 50,
      is_generic: false,
      status: 'active',
    },
    {
      code: 'CARDANA150',
      title: 'Card cadou',
      expiration_date: `${year + 1}-06-30`,
      discount_type: 7,
      discount_value: 150,
      is_generic: false,
      status: 'active',
    },
    {
      code: 'WEB10',
      title: '10% la prima comandă de pe site',
      expiration_date: `${year}-06-30`,
      discount_type: 5,
      discount_value: 10,
      is_generic: false,
      platform: 'web',
      status: 'active',
    },
    {
      code: 'TOAMNA20',
      title: '20 de lei reducere de toamnă',
      expiration_date: `${year - 1}-11-30`,
      discount_type: 4,
      discount_value: 20,
      is_generic: false,
      status: 'expired',
    },
    {
      code: 'LIVRARE0',
      title: 'Livrare gratuită la o comandă de pe site, oricât de mare ar fi coletul',
      expiration_date: `${year + 1}-03-31`,
      discount_type: 6,
      discount_value: 1,
      is_generic: false,
      platform: 'web',
      status: 'active',
    },
    {
      code: 'FARATERMEN',
      title: 'Card cadou fără termen',
      expiration_date: '',
      discount_type: 7,
      discount_value: '0.50',
      is_generic: false,
    },
  ];
}

const DAY = 86_400_000;

/**
 * Gives twelve logins, newest first, because a higher index means an older login.
 */
function regularDevices(now: Date): DeviceLogin[] {
  const login = (index: number, device: Partial<DeviceLogin>): DeviceLogin => ({
    id: 800 + index,
    client_type: 'web',
    os_name: 'Windows',
    os_version: '11',
    browser_name: 'Firefox',
    browser_version: '134.0',
    city: 'Bucuresti',
    country_code: 'RO',
    ip: `192.0.2.${10 + index}`,
    last_login: new Date(now.getTime() - (index + 1) * 5 * DAY).toISOString(),
    ...device,
  });
  // The undefined browser name has to be written out; if it were left out, the default Firefox
  // would remain on a phone.
  const phone = {client_type: 'app', os_name: 'Android', os_version: '15', browser_name: undefined};
  // The last seven take indexes 5 to 11. Even positions among them get Windows 10 and odd ones
  // keep the default 11, so four have 10 and three have 11.
  return [
    login(0, {...phone, browser_version: undefined}),
    login(1, {}),
    login(2, {city: undefined, country_code: 'DE'}),
    login(3, {os_name: 'macOS', os_version: '15.2', browser_name: 'Safari', browser_version: '18.2'}),
    login(4, {...phone, os_name: 'iOS', os_version: '18.2', browser_version: undefined, city: 'Cluj-Napoca'}),
    ...Array.from({length: 7}, (_, index) => login(5 + index, index % 2 ? {} : {os_version: '10'})),
  ];
}
