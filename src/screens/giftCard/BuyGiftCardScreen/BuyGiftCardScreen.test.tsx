/*
 * Fills in the gift card form as a customer would and checks what is sent, what is shown and where
 * the app goes. Most tests script the responses of the gateway, press through the form and then
 * look at the requests or messages. The last table types into one field at a time and reads the
 * validation text.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';

import type {Customer} from '@/models/customer';
import {appStorage} from '@/platform/storage';
import {setUserInformation} from '@/state/session/actions';
import {store} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {Text} from '@/theme/Text';

import {BuyGiftCardScreen} from './BuyGiftCardScreen';

const ADD = 'POST checkout/cart/item';
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(`${field}Field`), text);
/**
 * Waits until pending requests are done, so the next line sees their outcome.
 */
const press = async (testID: string) => {
  fireEvent.press(screen.getByTestId(testID));
  await act(untilIdle);
};

/**
 * The address goes into both e-mail fields, as the form asks for it twice.
 */
const typeReceiver = () => {
  type('receiverName', 'Maria');
  type('receiverEmail', 'maria@example.com');
  type('receiverEmailConfirm', 'maria@example.com');
};

test('what was typed stays when the customer’s record comes; a chosen value hides a false amount', async () => {
  const gateway = scriptGateway();
  const {dispatch} = renderScreen(BuyGiftCardScreen);
  type('buyerMessage', 'La multi ani!');
  const customer = {id: 1, first_name: 'Ana', last_name: 'Pop'} as Customer;
  act(() => void dispatch(setUserInformation({customer})));
  expect(screen.getByTestId('buyerNameField').props.value).toBe('Ana Pop');
  // Once typed, the name must survive the second customer record, although the first one had
  // filled the field.
  type('buyerName', 'Anca');
  act(() => void dispatch(setUserInformation({customer: {...customer, last_name: 'Popa'}})));
  typeReceiver();
  type('amount', '1');

  // An amount of 1 is below the minimum, so nothing is sent. Choosing 500 then makes the form
  // valid while the 1 is still typed, and 500 is what the request carries in both places.
  await press('GiftCard/AddToCart');
  expect(gateway.names()).not.toContain(ADD);
  await press('GiftCard/Value/500');
  gateway.fail(ADD, 400, {message: 'Cardul cadou se cumpara singur'});
  await press('GiftCard/AddToCart');
  expect(gateway.requests.find(({name}) => name === ADD)?.body).toEqual({
    sku: 'CARDCADOURETAIL',
    quantity: 1,
    seller_id: 1,
    gift_card: 500,
    additional_data: {
      gift_card: {
        theme: 'standard',
        from_name: 'Anca',
        message: 'La multi ani!',
        to_name: 'Maria',
        to_email: 'maria@example.com',
        value: 500,
      },
    },
  });
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent('Cardul cadou se cumpara singur');
});

/**
 * A cart with one gift card, where only the line's id and the message vary between cases.
 */
const cartWith = (id: number, message: string) => ({
  cart: {
    token: 'C1',
    cart_items: {
      CARDCADOURETAIL_1: {
        id,
        sku: 'CARDCADOURETAIL',
        additional_data: {gift_card: {to_email: 'maria@example.com', value: 500, message}},
      },
    },
  },
});

// In the first case the cart is empty before and holds the card with the typed message afterwards,
// so the refused request did add it. In the second the same line was there all along, with another
// message, so the refusal has to be shown.
test.each<[string, before: object, after: object, isOpened: boolean]>([
  ['the one that was sent', {cart: null}, cartWith(1, 'Corectat'), true],
  ['an earlier one with another message', cartWith(1, 'Gresit'), cartWith(1, 'Gresit'), false],
])('after a refusal, the cart opens only if its gift card is new: %s', async (_, before, after, isOpened) => {
  const gateway = scriptGateway({'GET checkout/cart?collect_totals=1': before});
  appStorage.set('cartToken', 'C1');
  renderScreen(BuyGiftCardScreen, {store, otherScreens: {Tab: () => <Text>Cosul</Text>}});
  type('buyerName', 'Ana');
  type('buyerMessage', 'Corectat');
  typeReceiver();
  await press('GiftCard/Value/500');
  // The refusal is held back so that the cart's response can be exchanged first. A cart requested
  // after the refusal then shows the later state.
  const answer = gateway.hold(ADD);
  await press('GiftCard/AddToCart');
  gateway.answer('GET checkout/cart?collect_totals=1', after);
  await act(() => answer.fail(400, {message: 'Cosul contine deja un card cadou'}));
  expect(screen.queryByText('Cosul') !== null).toBe(isOpened);
  expect(screen.queryByText('Cosul contine deja un card cadou') === null).toBe(isOpened);
});

// Amounts from 200 to 5000 in whole lei pass, with 5000 itself still allowed. The last two names
// look alike but start with different characters: S with a cedilla is refused, S with a comma
// below, the Romanian letter, is accepted.
test.each([
  ['amount', '199', 'Valoarea minima este de 200 de Lei'],
  ['amount', '5001', 'Valoarea maxima este de 5.000 de Lei'],
  ['amount', '250.5', 'Valoarea introdusa nu este valida'],
  ['amount', '5000', undefined],
  ['buyerMessage', 'ab', 'Acest camp trebuie sa contina minimum 3 caractere'],
  ['buyerName', 'Ana & Dan', 'Foloseste doar caractere alfanumerice, diacritice romanesti,  - si spatiu'],
  ['buyerName', 'Ştefan', 'Foloseste doar caractere alfanumerice, diacritice romanesti,  - si spatiu'],
  ['buyerName', 'Ștefan', undefined],
])('%s "%s": %s', async (field, text, message) => {
  scriptGateway();
  renderScreen(BuyGiftCardScreen);
  await act(async () => type(field, text));
  // Matches the beginnings of the expected messages. If none is shown the result is undefined,
  // which is what the valid rows expect.
  const shown = screen.queryByText(/^(Valoarea|Acest camp|Foloseste)/);
  expect(shown?.props.children).toBe(message);
});
