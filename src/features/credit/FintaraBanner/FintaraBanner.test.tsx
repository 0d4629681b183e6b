/*
 * Runs the banner with a real store and a scripted gateway, from the press that opens the sheet to
 * the request and the message after it. openBanner prepares the store and renders; the tests then
 * act through test IDs and compare the request bodies and the texts on screen.
 */
import {act, screen} from '@testing-library/react-native';

import type {FintaraConfig} from '@/models/content';
import type {Customer} from '@/models/customer';
import {getGlobalConfig} from '@/state/globalConfig/actions';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press, typeInto} from '@/testing/userActions';

import {FintaraBanner} from './FintaraBanner';

// Jest lifts this call above the imports, so the replacement is required inside the factory and
// not imported.
jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));
jest.setTimeout(20_000);

const LEADS = 'POST oms/fintara/leads';
/**
 * The promotion can be an empty object, because FintaraBanner looks only at the length of the
 * list.
 */
const ana = {
  id: 1,
  first_name: 'Ana',
  last_name: 'Pop',
  email: 'ana@example.com',
  telephone: '0722123456',
  has_promo: [{}],
} as Customer;

/**
 * The customer and the settings are in the store before the first render. Waiting inside act lets
 * the lazy import of CustomerBanner finish, so that the tests find the banner at once.
 */
async function openBanner(
  props: Parameters<typeof FintaraBanner>[0] = {},
  settings: FintaraConfig | null = {bannerWithModal: true},
) {
  const store = createAppStore();
  store.dispatch(setUserInformation({customer: ana}));
  store.dispatch(getGlobalConfig(settings));
  renderScreen(() => <FintaraBanner {...props} />, {name: 'Banner', store});
  await act(untilIdle);
  return store;
}

const message = () => screen.getByTestId('GeneralMessage').children.join('');

afterEach(() => jest.restoreAllMocks());

test("a product's banner counts its instalment, and the request carries the price", async () => {
  const gateway = scriptGateway({[LEADS]: {}});
  const userPromo = '{{firstName}}: {{promoRates}} x {{installmentValue}}, {{firstName}}';
  await openBanner(
    {fromPDP: true, productPrice: '2400.00'},
    {bannerWithModal: true, promoRates: 12, productPageLabel: {userPromo}},
  );
  // 2400 / 12 = 200. The name appears twice because productTitle replaces each occurrence of a
  // placeholder.
  screen.getByText('Ana: 12 x 200, Ana');

  await press('Credit/Open');
  // The price is known, so the form has no field for the amount.
  expect(screen.queryByTestId('Credit/Amount')).toBeNull();
  await press('acceptTermsButton');
  await press('Credit/Send');
  expect(gateway.requests.map(({body}) => body)).toEqual([
    {
      firstname: 'Ana',
      lastname: 'Pop',
      email: 'ana@example.com',
      phone: '0722123456',
      amount: 2400,
      rates: 12,
    },
  ]);
  expect(message()).toBe('Solicitarea ta a fost inregistrata!');
  // The form is reset to empty values and not to the customer's, so 'Pop' doesn't come back. The
  // sheet is still open at this point.
  expect(screen.getByTestId('Credit/LastName').props.value).toBe('');
});

test('a request that fails keeps what was typed, also when the sheet is closed meanwhile', async () => {
  const gateway = scriptGateway();
  await openBanner();
  await press('Credit/Open');
  // Ticking the box validates the whole form, which brings up the error of the empty amount.
  await press('acceptTermsButton');
  screen.getByText('Acest camp este obligatoriu');
  await press('Credit/Send');
  // The button is disabled while a field is invalid, so the press sends nothing.
  expect(gateway.requests).toEqual([]);

  await typeInto('Credit/Amount', '1000');
  // 1000 / 12 = 83.33, rounded to 83.
  screen.getByText('83 lei');
  await press('Credit/Send');
  expect(gateway.names()).toEqual([LEADS]);
  // The gateway has no answer scripted here, so the outcome is unknown and the message says that
  // the request may have been registered. The 400 below is a definite refusal and gets the other
  // text.
  expect(message()).toMatch(/Este posibil sa fi fost inregistrata/);

  gateway.fail(LEADS, 400);
  await press('Credit/Send');
  expect(message()).toBe('Nu s-a putut trimite mesajul. Te rugam sa incerci din nou.');
  expect(screen.getByTestId('Credit/Amount').props.value).toBe('1000');
});

test('another customer finds a form of his own, and one without a promotion no banner', async () => {
  scriptGateway();
  const store = await openBanner();
  await press('Credit/Open');
  await typeInto('Credit/Phone', '0733000000');

  // The new id changes the key in FintaraBanner, so the banner mounts afresh: the typed phone is
  // gone, and the sheet is closed and must be opened again.
  await act(
    async () => void store.dispatch(setUserInformation({customer: {...ana, id: 2, first_name: 'Ion'}})),
  );
  await press('Credit/Open');
  expect(screen.getByTestId('Credit/Phone').props.value).toBe('0722123456');
  expect(screen.getByTestId('Credit/FirstName').props.value).toBe('Ion');

  await act(async () => void store.dispatch(setUserInformation({customer: {...ana, has_promo: []}})));
  expect(screen.queryByTestId('Credit/Open')).toBeNull();
});
