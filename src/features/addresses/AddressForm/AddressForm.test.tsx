/*
 * Drives the address form through its rendered fields, with a real store and a scripted gateway,
 * and judges it by the requests sent, the callbacks called and the values shown. openForm fills
 * the store and renders; the helpers then type, choose and press, and wait until the app is idle
 * so that the next step meets a settled form. Answers can be held back to test what happens
 * between a request and its reply.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import type {Customer, CustomerAddress} from '@/models/customer';
import {getAddressesSuccess, setConsultantModeCustomer} from '@/state/addresses/actions';
import {updateCartSuccess} from '@/state/cart/actions';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {AddressForm, type AddressFormProps} from './AddressForm';

jest.mock('@/components/BottomModal/BottomModal', () => ({
  // A hidden modal renders nothing, so names in a closed picker can't be found by getByText.
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

const ana = {id: 1, email: 'ana@example.com', first_name: 'Ana', last_name: 'Pop', telephone: '0722123456'};
/**
 * The phone number differs from the client's in openForm, so a test can tell whose number the form
 * took.
 */
const consultant = {...ana, first_name: 'Radu', telephone: '0733000000', sales_consultant_id: 5};

/**
 * A scripted request is named by method, path and query, so each fiscal code has a request of its
 * own.
 */
const COMPANY = 'GET customer-management/customer/validate-company-vat/12345674?info=true';
const ANOTHER_COMPANY = 'GET customer-management/customer/validate-company-vat/23456783?info=true';
const POST = 'POST customer-management/address';

/**
 * The ids tie the lists together: choosing Cluj, id 12, leads to cms/cities/12.
 */
const places = {
  'GET cms/regions': {
    regions: [
      {id: 5, name: 'Iaşi', url_key: 'Iasi'},
      {id: 12, name: 'Cluj', url_key: 'Cluj'},
    ],
  },
  'GET cms/cities/5': {cities: [{id: 51, name: 'Paşcani'}]},
  'GET cms/cities/12': {
    cities: [
      {id: 122, name: 'Turda'},
      {id: 121, name: 'Cluj-Napoca'},
    ],
  },
  'GET cms/countries': {
    countries: [
      {code: 'DE', name: 'Germania', phone_prefix: '+49', active: true},
      {code: 'BG', name: 'Bulgaria', phone_prefix: '+359', active: true},
    ],
  },
};
/**
 * The register writes places in its own way, with JUD. and MUN. in front and a space for the
 * hyphen, and the form has to find them in the shop's lists. The street has ş with a cedilla here
 * and is expected back with a comma below.
 */
const registered = {
  is_valid: true,
  company: 'ATELIER SRL',
  company_reg_no: 'J12/1/2019',
  street: 'Str. Mureşului 5',
  region: 'JUD. CLUJ',
  city: 'MUN. CLUJ NAPOCA',
};
/**
 * It has neither a registration number nor a zip code; tests that need a zip code add it
 * themselves.
 */
const savedCompany: CustomerAddress = {
  id: 8,
  customer_type: 2,
  first_name: 'Ana',
  last_name: 'Pop',
  telephone: '0722123456',
  country_code: 'RO',
  region: 'Iaşi',
  city: 'Paşcani',
  street: 'Str. Garii 1',
  company: 'VECHE SRL',
  company_fiscal_code: '12345674',
  company_bank: 'Banca Mea',
  company_iban: 'RO49AAAA1B31007593840000',
  default_billing: true,
};

/**
 * A customer of null opens the form as a guest; other values are merged over the usual customer.
 * Script entries are spread after the places, so they can replace a list as well as add requests.
 */
async function openForm(
  props: Partial<AddressFormProps> = {},
  {customer, script}: {customer?: Partial<Customer> | null; script?: object} = {},
) {
  const gateway = scriptGateway({...places, ...script});
  const store = createAppStore();
  if (customer !== null) {
    store.dispatch(setUserInformation({customer: {...ana, ...customer} as Customer}));
  }
  // The cart's e-mail differs from the customer's and the client's, so the address on a request
  // shows which of the three was used.
  store.dispatch(updateCartSuccess({cart: {token: 'C', total: 1, sub_total: 1, email: 'cos@example.com'}}));
  // Set for ordinary customers too, whose forms must not pick up this client's data.
  store.dispatch(
    setConsultantModeCustomer({
      isGuest: true,
      phone: '0744111222',
      email: 'client@example.com',
      customerId: null,
      addresses: [],
    }),
  );
  const onCloseModal = jest.fn();
  const Page = () => <AddressForm onCloseModal={onCloseModal} {...props} />;
  renderScreen(Page, {store});
  // Lets the requests that the form makes on opening settle before a test reads its fields.
  await act(untilIdle);
  return {gateway, store, onCloseModal};
}

const field = (name: string) => screen.getByTestId(`AddressForm/${name}`);
const valueOf = (name: string) => field(name).props.value;
const type = (name: string, text: string) =>
  act(async () => {
    fireEvent.changeText(field(name), text);
    await untilIdle();
  });
/**
 * Leaving the field is what starts the lookup here, so the blur follows once the typed code has
 * settled.
 */
const lookUp = async (code: string) => {
  await type('company_fiscal_code', code);
  await act(async () => {
    fireEvent(field('company_fiscal_code'), 'blur');
    await untilIdle();
  });
};
/**
 * Finds the picker by its placeholder, so it works only while nothing is chosen; a filled one is
 * pressed by its testID.
 */
const choose = async (placeholder: string, place: string) => {
  await press(screen.getByText(placeholder));
  await press(screen.getByText(place));
};
/**
 * The county comes first because the list of localities depends on it. The street begins with Str.
 * because a bare name is refused.
 */
const fillPlace = async () => {
  await choose('Selecteaza un judet', 'Cluj');
  await choose('Selecteaza o localitate', 'Turda');
  await type('street', 'Str. Ștefan cel Mare 10');
};
const save = () => press(field('Save'));
const message = () => screen.getByTestId('GeneralMessage');

afterEach(() => jest.restoreAllMocks());

test('a new address begins with the customer, and is saved once', async () => {
  const {gateway, onCloseModal} = await openForm();
  await fillPlace();
  // Holding the answer keeps the first save under way, so the second press must be ignored: one
  // POST, and the form stays open.
  const answer = gateway.hold(POST);
  await save();
  await save();
  expect(gateway.names().filter(name => name === POST)).toHaveLength(1);
  expect(onCloseModal).not.toHaveBeenCalled();

  // After a refusal the gateway's message appears, the typed values stay and the form can be saved
  // again.
  await act(() => answer.fail(400, {message: 'Adresa exista deja.'}));
  expect(message()).toHaveTextContent('Adresa exista deja.');
  expect(valueOf('street')).toBe('Str. Ștefan cel Mare 10');

  gateway.answer(POST, {data: []});
  await save();
  await save();
  // The refused request and the accepted one make two; the extra press after the success sends
  // nothing.
  expect(gateway.names().filter(name => name === POST)).toHaveLength(2);
  expect(gateway.requests.at(-1)?.body).toMatchObject({
    first_name: 'Ana',
    last_name: 'Pop',
    telephone: '0722123456',
    region: 'Cluj',
    city: 'Turda',
    country_code: 'RO',
    customer_type: 1,
    same_as_shipping: false,
    saveAddress: false,
  });
  // A new address has no earlier zip code to clear, so the key is left out, not sent empty.
  expect(gateway.requests.at(-1)?.body).not.toHaveProperty('zip_code');
  expect(onCloseModal).toHaveBeenCalledTimes(1);
});

test('a new address whose answer was lost is in the account, so the form closes', async () => {
  const LIST = 'GET customer-management/address';
  const {gateway, store, onCloseModal} = await openForm();
  act(() => void store.dispatch(getAddressesSuccess([savedCompany])));
  await fillPlace();
  const answer = gateway.hold(POST);
  await save();
  const sent = gateway.requests.at(-1)?.body as CustomerAddress;
  // The account's list now holds the sent address with an id and a default flag added, so
  // recognising it must allow for such additions.
  gateway.answer(LIST, {addresses: [savedCompany, {...sent, id: 9, default_shipping: true}]});
  // Failing without a status means that no answer came, unlike the refusal with 400 above. The
  // form must close without a second POST, which could store the address twice.
  await act(() => answer.fail());
  expect(onCloseModal).toHaveBeenCalledTimes(1);
  expect(gateway.names().filter(name => name === POST)).toHaveLength(1);
});

// Each row has a refused value and then one that clears the error in the same field. They mark the
// limits: 61 letters fail and 60 pass, spaces alone count as empty, an apostrophe is refused but
// diacritics and a hyphen are not, and a phone number may contain spaces.
test.each([
  ['first_name', /maximum 60 caractere/, 'a'.repeat(61), 'a'.repeat(60)],
  ['first_name', /^Foloseste doar caractere alfanumerice/, "O'Neil", 'Ștefania-Ana'],
  ['last_name', /obligatoriu/, '  ', 'Pop'],
  ['telephone', /^Numar de telefon invalid/, '0722 123', '0722 123 456'],
  ['street', /^Adresa trebuie sa inceapa/, 'Ștefan cel Mare 10', 'Str. Ștefan 1'],
  ['street', /minimum 3 caractere/, 'St', 'Str. 1'],
])('%s: %s', async (name, error, bad, good) => {
  await openForm();
  await type(name, bad);
  expect(screen.getByText(error)).toBeTruthy();
  await type(name, good);
  expect(screen.queryByText(error)).toBeNull();
});

describe('the fiscal code of a company', () => {
  // Starts from a new address switched to a company, so what the fields hold later came from the
  // register or from typing.
  const openCompany = async (script: object) => {
    const opened = await openForm({}, {script});
    await press(field('Company'));
    return opened;
  };

  test('fills in the company’s data from the register and locks these fields', async () => {
    await openCompany({[COMPANY]: {data: registered}});
    // The name is locked even before the first lookup, since the register is expected to supply
    // it.
    expect(field('company').props.editable).toBe(false);
    await lookUp('12345674');
    expect(['company', 'company_reg_no', 'street'].map(valueOf)).toEqual([
      'ATELIER SRL',
      'J12/1/2019',
      'Str. Mureșului 5',
    ]);
    // The pickers show the names from the shop's lists, not the register's spelling.
    expect(screen.getByText('Cluj')).toBeTruthy();
    expect(screen.getByText('Cluj-Napoca')).toBeTruthy();
    expect(['company', 'street'].map(name => field(name).props.editable)).toEqual([false, false]);
  });

  // Three ways to get no name: a company of null, an answer without data, and a request with no
  // scripted answer. In each the field must open, or the form could not be completed.
  test.each<[string, object]>([
    ['has no name in the register', {[COMPANY]: {data: {...registered, company: null}}}],
    ['is unknown to the register', {[COMPANY]: {}}],
    ['cannot be looked up', {}],
  ])('leaves the name to be typed when it %s', async (_case, script) => {
    await openCompany(script);
    await lookUp('12345674');
    expect(field('company').props.editable).toBe(true);
  });

  test('is refused if the register doesn’t know it, also when the button is pressed at once', async () => {
    const {gateway} = await openForm(
      {selectedAddress: savedCompany},
      {script: {[ANOTHER_COMPANY]: {data: {is_valid: false}}}},
    );
    // No blur is fired, so saving has to wait for the check of the code itself; is_valid: false
    // then keeps the PUT from being sent.
    await type('company_fiscal_code', '23456783');
    await save();
    expect(screen.getByText('Codul fiscal nu este valid')).toBeTruthy();
    expect(gateway.names().some(name => name.startsWith('PUT'))).toBe(false);
  });

  test('is looked up only when it changes, and fields that the register lacks keep their values', async () => {
    const {gateway} = await openForm({selectedAddress: savedCompany});
    // This is the saved code, so leaving the field asks the register nothing.
    await lookUp('12345674');
    expect(gateway.names()).not.toContain(COMPANY);
    const {company_bank, company_iban, company, street} = savedCompany;
    const saved = {company_bank, company_iban, company, street};
    const shown = () => Object.fromEntries(Object.keys(saved).map(name => [name, valueOf(name)]));

    // This request has no scripted answer, so the lookup fails, and a failure must not clear what
    // was saved.
    await lookUp('23456783');
    expect(gateway.names()).toContain(ANOTHER_COMPANY);
    expect(shown()).toEqual(saved);

    // The code is the saved company's again, so bank, IBAN, street and locality stay although the
    // answer lacks them; only the name changes. The answer's code has RO in front and still counts
    // as the one typed.
    const renamed = {company_fiscal_code: 'RO12345674', company: 'NOUA SRL', company_reg_no: 'J/-/-/-'};
    gateway.answer(COMPANY, {data: {is_valid: true, ...renamed}});
    await lookUp('12345674');
    expect(shown()).toEqual({...saved, company: 'NOUA SRL'});
    expect(screen.getByText('Paşcani')).toBeTruthy();
  });

  test('clears what the register had filled in for the previous company', async () => {
    const {company, region} = registered;
    // The second answer has only a name and a region, so what the first one brought beyond these
    // has no source any more.
    const {gateway} = await openCompany({
      [COMPANY]: {data: registered},
      [ANOTHER_COMPANY]: {data: {is_valid: true, company, region}},
    });
    await lookUp('12345674');
    await lookUp('23456783');
    // Registration number and street belonged to the first company and are emptied. The locality
    // must be chosen again too, although the county is the same.
    expect([valueOf('company_reg_no'), valueOf('street')]).toEqual(['', '']);
    await choose('Selecteaza o localitate', 'Turda');
    await type('street', 'Str. Noua 2');
    await save();
    expect(gateway.requests.at(-1)?.body).toMatchObject({company, street: 'Str. Noua 2'});
    expect(gateway.requests.at(-1)?.body).not.toHaveProperty('zip_code');
  });

  test('of another company clears the saved company’s data, but not what is typed during the lookup', async () => {
    const {gateway} = await openForm(
      {selectedAddress: {...savedCompany, zip_code: '700001'}},
      {script: {'PUT customer-management/address/8': {}}},
    );
    // The lookup stays open while the bank is typed. That bank belongs to the new company and must
    // survive the answer, while the saved IBAN belongs to the old one and must go.
    const answer = gateway.hold(ANOTHER_COMPANY);
    await lookUp('23456783');
    await type('company_bank', 'Banca Noua');
    // A street of null means that the register has none, so the old company's street is cleared,
    // not kept.
    await act(() => answer.answer({data: {...registered, street: null}}));
    expect(valueOf('street')).toBe('');
    await type('street', 'Str. Noua 2');
    await save();
    // Emptied fields of an existing address are sent as empty texts, not left out.
    expect(gateway.requests.at(-1)?.body).toMatchObject({
      company: 'ATELIER SRL',
      company_bank: 'Banca Noua',
      company_iban: '',
      street: 'Str. Noua 2',
      zip_code: '',
    });
  });

  // The two codes differ in kind. The last digit is a check digit: for 2345678 the weighted sum is
  // 118, and 1180 modulo 11 gives 3, so 23456783 holds and 23456784 doesn't. 34567892 passes the
  // same sum but is a different company's.
  test.each([
    ['is wrong', '23456784'],
    ['was another company’s', '34567892'],
  ])('keeps what was typed for the new company while its code %s', async (_, mistake) => {
    const {gateway} = await openForm(
      {selectedAddress: savedCompany},
      {
        script: {
          [COMPANY.replace('12345674', mistake)]: {data: {...registered, company: 'ALTA SRL'}},
          [ANOTHER_COMPANY]: {data: registered},
          'PUT customer-management/address/8': {},
        },
      },
    );
    await lookUp(mistake);
    // Typed between the mistaken code and the right one. The correction changes the code again,
    // but may replace only what the saved address or the register supplied, so the bank stays and
    // the old IBAN is gone.
    await type('company_bank', 'Banca Noua');
    await lookUp('23456783');
    await save();
    expect(gateway.requests.at(-1)?.body).toMatchObject({
      company: 'ATELIER SRL',
      company_bank: 'Banca Noua',
      company_iban: '',
    });
  });

  test('ignores a late answer for the code that was typed before', async () => {
    const {gateway} = await openCompany({[ANOTHER_COMPANY]: {data: {...registered, company: 'FERMA SRL'}}});
    // Held until the second lookup has finished. Arriving last, this answer belongs to a code that
    // is no longer in the field and must not overwrite the newer name.
    const late = gateway.hold(COMPANY);
    await lookUp('12345674');
    await lookUp('23456783');
    await act(() => late.answer({data: registered}));
    expect(valueOf('company')).toBe('FERMA SRL');
  });
});

test('a changed address keeps what the form does not show', async () => {
  // A private person at home has no inputs for the zip code, the default flags or the company data
  // left in this record.
  const address = {...savedCompany, customer_type: 1 as const, zip_code: '700001', default_shipping: true};
  const {gateway} = await openForm(
    {selectedAddress: address},
    {script: {'PUT customer-management/address/8': {}}},
  );
  await type('last_name', 'Popa');
  await save();
  // The body must hold the whole original with one name changed, so a hidden field that got lost
  // on the way would fail here.
  expect(gateway.requests.at(-1)).toMatchObject({
    name: 'PUT customer-management/address/8',
    body: {...address, last_name: 'Popa', same_as_shipping: false},
  });
});

test('an address abroad keeps its place while the shop delivers only at home', async () => {
  const address = {
    ...ana,
    id: 8,
    customer_type: 1 as const,
    telephone: '+4930123456',
    country_code: 'DE',
    region: 'Berlin',
    city: 'Berlin',
    street: 'Hauptstr. 1',
    zip_code: '10115',
  };
  // Opened without fromAbroad, and Berlin is in neither of the shop's lists; changing the last
  // name must still leave the place and the +49 number as they were.
  const {gateway} = await openForm(
    {selectedAddress: address},
    {script: {'PUT customer-management/address/8': {}}},
  );
  await type('last_name', 'Popa');
  await save();
  const {country_code, region, city, zip_code, telephone} = address;
  expect(gateway.requests.at(-1)?.body).toMatchObject({country_code, region, city, zip_code, telephone});
});

test('another locality doesn’t keep the zip code of the one before', async () => {
  const address = {
    ...savedCompany,
    customer_type: 1 as const,
    region: 'Cluj',
    city: 'Turda',
    zip_code: '401001',
  };
  const {gateway} = await openForm(
    {selectedAddress: address},
    {script: {'PUT customer-management/address/8': {}}},
  );
  // The field already shows a locality, so it has no placeholder to press.
  await press(field('city'));
  await press(screen.getByText('Cluj-Napoca'));
  await save();
  // 401001 went with Turda. It is sent as an empty text, where a new address leaves the key out.
  expect(gateway.requests.at(-1)?.body).toMatchObject({city: 'Cluj-Napoca', zip_code: ''});
});

describe('in the checkout', () => {
  test('the address goes to the order and, if ticked, also to the account and the invoice', async () => {
    // With onConfirm the form serves the checkout and hands the address over through this
    // callback.
    const onConfirm = jest.fn();
    const {gateway, store} = await openForm({onConfirm}, {script: {[POST]: {data: []}}});
    await fillPlace();
    await press(field('SaveToAccount'));
    await press(field('SameForBilling'));
    await save();
    await save();
    const address = {city: 'Turda', telephone: '0722123456', email: 'cos@example.com'};
    // Comparing the whole list of calls also proves that the second press confirmed nothing; a new
    // address goes out with an id of null.
    expect(onConfirm.mock.calls).toEqual([[expect.objectContaining({...address, id: null})]]);
    const saved = gateway.requests.filter(({name}) => name === POST);
    expect(saved.map(({body}) => body)).toEqual([expect.objectContaining({...address, saveAddress: true})]);
    // Ticking the invoice box puts the same address into the store as the billing one:
    // address_type 1 is billing_address.
    expect(store.getState().cartSelection.billingMethod.address).toMatchObject({
      ...address,
      address_type: 1,
      same_as_shipping: true,
    });
  });

  test('a consultant’s form starts with the client’s phone number and can’t save to the account', async () => {
    const onConfirm = jest.fn();
    await openForm({onConfirm}, {customer: consultant});
    // None of the consultant's own details may appear: the names start empty and the phone number
    // is the client's.
    expect(['first_name', 'last_name', 'telephone'].map(valueOf)).toEqual(['', '', '0744111222']);
    expect(screen.queryByTestId('AddressForm/SaveToAccount')).toBeNull();
    await type('first_name', 'Dan');
    await type('last_name', 'Pop');
    await fillPlace();
    await save();
    // The client's e-mail is used here, where an ordinary customer's order takes the cart's.
    expect(onConfirm).toHaveBeenCalledWith(expect.objectContaining({email: 'client@example.com'}));
  });

  test('a guest sees the cart’s e-mail and can type a company’s data', async () => {
    const {gateway} = await openForm({onConfirm: jest.fn(), fromBilling: true}, {customer: null});
    expect(valueOf('email')).toBe('cos@example.com');
    await press(field('Company'));
    await lookUp('12345674');
    // No lookup is made for a guest, so the name can't come from the register and has to be open
    // for typing.
    expect(field('company').props.editable).toBe(true);
    expect(gateway.names()).not.toContain(COMPANY);
  });
});

describe('abroad', () => {
  test('the phone is checked for its country and sent in its international form', async () => {
    const onConfirm = jest.fn();
    // The number begins with +49, so Germania is preselected and the field shows the rest,
    // 15112345678. Saving puts the prefix back: 15112345679 is sent as +4915112345679.
    await openForm({onConfirm, fromAbroad: true}, {customer: {telephone: '+4915112345678'}});
    expect(screen.getByText('Germania')).toBeTruthy();
    expect(valueOf('telephone')).toBe('15112345678');
    await type('telephone', '12');
    expect(screen.getByText('Numarul de telefon este invalid.')).toBeTruthy();
    await type('telephone', '15112345679');
    await type('city', 'München');
    await type('street', 'Lindenstraße 7');
    await type('zip_code', '80331');
    await save();
    expect(onConfirm).toHaveBeenCalledWith(
      expect.objectContaining({telephone: '+4915112345679', country_code: 'DE', country: 'Germania'}),
    );
  });

  test('no country is preselected for a delivery abroad when the customer’s phone number is Romanian', async () => {
    // The customer's number begins with neither +49 nor +359, so it points to no listed country.
    // Until one is chosen there is no prefix to check a number against, and the phone field stays
    // locked.
    await openForm({onConfirm: jest.fn(), fromAbroad: true});
    expect(screen.getByText('Selecteaza o tara')).toBeTruthy();
    expect(field('telephone').props.editable).toBe(false);
  });

  test('a delivery abroad can load the list of countries again after a failure', async () => {
    // The undefined entry takes the place of the scripted list, so the first load fails; the list
    // is supplied just before the retry.
    const {gateway} = await openForm(
      {onConfirm: jest.fn(), fromAbroad: true},
      {script: {'GET cms/countries': undefined}},
    );
    gateway.answer('GET cms/countries', places['GET cms/countries']);
    await press(screen.getByTestId('LoadFailure/Retry'));
    expect(screen.getByText('Selecteaza o tara')).toBeTruthy();
  });

  test('an address whose country has left the list keeps country and phone', async () => {
    // The list has only DE and BG, so neither the name nor the prefix of FR can be looked up. The
    // form must show the country's name from the address itself and send the +33 number back
    // unchanged.
    const address = {
      id: 9,
      customer_type: 1 as const,
      first_name: 'Ana',
      last_name: 'Pop',
      telephone: '+33612345678',
      country: 'Franța',
      country_code: 'FR',
      city: 'Paris',
      street: 'Rue 1',
      zip_code: '75001',
    };
    const {gateway} = await openForm(
      {selectedAddress: address, fromAbroad: true},
      {script: {'PUT customer-management/address/9': {}}},
    );
    expect(screen.getByText('Franța')).toBeTruthy();
    await save();
    expect(gateway.requests.at(-1)?.body).toMatchObject(address);
  });
});
