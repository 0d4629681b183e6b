/*
 * Renders grid and list cards with a real store and message provider over a scripted gateway, then
 * presses their buttons and checks requests, messages and calls of `onPress`. `beforeEach` renews
 * the gateway, the store and the message list, which `show` and the tests read when they run, so
 * cards can't be rendered outside a test. Time is faked: it moves on through `wait`, which `press`
 * also calls to let promises settle.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useEffect} from 'react';
import {Provider} from 'react-redux';

import {GeneralMessageProvider, useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {
  ListProductCard,
  type ListProductCardProps,
} from '@/features/products/ListProductCard/ListProductCard';
import {ProductCard, type ProductCardProps} from '@/features/products/ProductCard/ProductCard';
import {publishServices, Services} from '@/gateway/services/Services';
import {VendorService} from '@/gateway/services/VendorService';
import type {ProductListItem} from '@/models/catalogue';
import type {Customer} from '@/models/customer';
import {appStorage} from '@/platform/storage';
import {loadingStart} from '@/state/general/actions';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {LightTheme} from '@/testing/LightTheme';
import {scriptGateway} from '@/testing/scriptedGateway';

import {productCardInputs} from './productCardInputs';
import {ProductsListingCardIds as ids} from './testIds';

const ADD = 'POST checkout/cart/item';
/**
 * The number has to match `price_seller_id` of `listed`.
 */
const SELLER = 'GET cms/sellers/12';
const FAVOURITE = 'POST checkout/wishlist/item';

/**
 * In stock, without variants or open-box offers, so that its add button leads straight to the
 * cart. Each test overrides just the fields it is about.
 */
const listed: ProductListItem = {
  id: 1,
  sku: 'P1',
  name: 'Televizor',
  image: '',
  price: 80,
  regular_price: 100,
  discount_type: 'percentage',
  stock_status: 1,
  pickup_is_in_stock: 1,
  reviews_value: 9,
  reviews_count: 2,
  resealed_count: 0,
  type_id: 'simple',
  attribute_set_id: 4,
  price_seller_id: 12,
};
/**
 * Both fields are needed: with `stock_status: 0` alone, the 1 of `listed` for pickup remains and
 * the card can still be added.
 */
const soldOut = {stock_status: 0, pickup_is_in_stock: 0} as const;

let gateway: ReturnType<typeof scriptGateway>;
let store: ReturnType<typeof createAppStore>;
let messages: (string | undefined)[];

/**
 * Records message texts from within the provider, since the tests can't call the hook themselves.
 * The effect depends on the message, so another render with the same one adds nothing.
 */
function Messages() {
  const {message} = useGeneralMessage();
  useEffect(() => {
    if (message) {
      messages.push(message.message);
    }
  }, [message]);
  return null;
}

function show(card: React.ReactElement) {
  return render(
    <LightTheme>
      <Provider store={store}>
        <GeneralMessageProvider>
          <Messages />
          {card}
        </GeneralMessageProvider>
      </Provider>
    </LightTheme>,
  );
}

/**
 * `item` changes the product before its conversion to props, while `inputs` comes last and
 * overrides the converted props.
 */
const showGrid = (inputs: Partial<ProductCardProps> = {}, item: Partial<ProductListItem> = {}) =>
  show(<ProductCard showAddToCart {...productCardInputs({...listed, ...item})} {...inputs} />);
/**
 * Unlike the grid, it sets no `showAddToCart`: tests that press the add button pass that or
 * `extraOptions`.
 */
const showList = (inputs: Partial<ListProductCardProps> = {}, item: Partial<ProductListItem> = {}) =>
  show(<ListProductCard {...productCardInputs({...listed, ...item})} {...inputs} />);

/**
 * Even with 0 ms the async variant lets pending promise callbacks run, and `act` applies the state
 * changes they cause.
 */
const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
async function press(testID: string) {
  fireEvent.press(screen.getByTestId(testID));
  await wait();
}
/**
 * Looks for the spinner by the name of its host element, which the types don't accept, hence the
 * cast.
 */
const isBusy = () => screen.UNSAFE_queryByType('ActivityIndicator' as never) !== null;

/**
 * Within `act`, so that a card already on screen has rendered for the customer before the test
 * goes on.
 */
const signIn = (customer: Partial<Customer> = {}) =>
  act(() => void store.dispatch(setUserInformation({customer: customer as Customer})));

beforeEach(() => {
  // Comes before any rendering. It fakes `Date` too, so pauses measured with `Date.now()` end when
  // `wait` moves the clock.
  jest.useFakeTimers();
  gateway = scriptGateway();
  store = createAppStore();
  messages = [];
  publishServices({...Services, vendorsService: new VendorService()});
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('quick add', () => {
  test('stores the cart from the answer, then requests the seller’s name for analytics', async () => {
    const cart = {token: 'cart-1', cart_items: {}};
    // Keeps the request open, so that the busy card can be examined before the answer.
    const reply = gateway.hold(ADD);
    gateway.answer(SELLER, {seller: {name: 'Magazin'}});
    const onPress = jest.fn();
    showGrid({onPress});

    await press(ids.AddToCart);
    expect(isBusy()).toBe(true);
    // The second tap of a double tap hits the loading layer over the card.
    await press(ids.CardContainer);
    expect(onPress).not.toHaveBeenCalled();
    reply.answer({cart});
    await wait(10);

    // The order matters: the seller is requested after the addition.
    expect(gateway.names()).toEqual([ADD, SELLER]);
    // The seller is the product's own, 12, from `price_seller_id`.
    expect(gateway.requests[0].body).toEqual({sku: 'P1', quantity: 1, seller_id: 12});
    expect(store.getState().cartInfo.cart).toEqual(cart);
    expect(appStorage.getString('cartToken')).toBe('cart-1');
    expect(isBusy()).toBe(false);
  });

  test.each([
    ['refused', 442, {message: 'Stoc insuficient'}, ['Stoc insuficient']],
    ['refused without a text', 400, {}, [expect.stringMatching(/^Ne pare rau, a aparut o eroare/)]],
    ['without an answer', undefined, undefined, [expect.stringMatching(/Verifica in cos/)]],
  ])('%s: the card is free again', async (_, status, body, expected) => {
    gateway.fail(ADD, status, body);
    showGrid();
    await press(ids.AddToCart);
    await wait(10);
    // Comparing the whole list also shows that there was just one message.
    expect(messages).toEqual(expected);
    expect(isBusy()).toBe(false);
  });

  // The wrappers repeat those of `show`, so React keeps the card instance and passes it the new
  // product, as a recycling list does.
  test('a card that a list has given to another product is not busy', async () => {
    const reply = gateway.hold(ADD);
    const {rerender} = showGrid();
    await press(ids.AddToCart);
    rerender(
      <LightTheme>
        <Provider store={store}>
          <GeneralMessageProvider>
            <Messages />
            <ProductCard showAddToCart {...productCardInputs({...listed, sku: 'P2'})} />
          </GeneralMessageProvider>
        </Provider>
      </LightTheme>,
    );
    // P1 is still being added here, but the busy state belongs to the SKU and not to the card.
    expect(isBusy()).toBe(false);
    // Ends the held request, so that it doesn't outlive the test.
    reply.fail();
    await wait(10);
  });
});

test.each([
  // A press on a disabled button reaches the card behind it.
  ['grid: sold out', showGrid, {disabled: true}, soldOut, 'opened'],
  ['grid: sold out, on display in a store', showGrid, {disabled: true}, {stock_status: 0}, 'added'],
  ['grid: sold out, open-box offers', showGrid, {resealed: true}, soldOut, 'opened'],
  ['grid: greyed open-box offers', showGrid, {resealed: true, disabled: true}, soldOut, 'opened'],
  ['grid: with variants', showGrid, {hasVariationsInfo: true}, {}, 'opened'],
  ['grid: prepaid', showGrid, {}, {type_id: 'zivuzer'}, 'opened'],
  [
    'list: greyed open-box offers',
    showList,
    {showAddToCart: true, resealed: true, disabled: true},
    soldOut,
    'opened',
  ],
  ['small row: sold out', showList, {extraOptions: true, disabled: true}, soldOut, 'nothing'],
  [
    'small row: on display in a store',
    showList,
    {extraOptions: true, disabled: true},
    {stock_status: 0},
    'added',
  ],
] as const)('%s', async (_, showCard, inputs, item, outcome) => {
  const onPress = jest.fn();
  showCard({...inputs, onPress}, item);
  await press(ids.AddToCart);
  // An addition may be followed by the request for the seller, so the first name alone is
  // compared. For "opened" and "nothing" the list has to be empty.
  expect(gateway.names().slice(0, 1)).toEqual(outcome === 'added' ? [ADD] : []);
  expect(onPress).toHaveBeenCalledTimes(outcome === 'opened' ? 1 : 0);
});

describe('favourites', () => {
  // The new store has no account, which makes the shopper a guest.
  test('for a guest the screen’s handler is called and nothing is sent', async () => {
    const toggleFavorite = jest.fn();
    showGrid({toggleFavorite});
    await press(ids.Favorite);
    expect(toggleFavorite).toHaveBeenCalledTimes(1);
    expect(gateway.names()).toEqual([]);
  });

  test("a customer's heart changes once the shop knows the favourite", async () => {
    gateway.answer(FAVOURITE, {});
    // The list the shop returns after the change; it is what fills the heart.
    gateway.answer('GET checkout/wishlist/all', {skus: ['P1']});
    showGrid({toggleFavorite: jest.fn()});
    signIn();
    const heart = () => screen.getByTestId(ids.Favorite).props.accessibilityState.selected;

    // Not `press`, which would wait and might let the answer in before the busy state is seen.
    fireEvent.press(screen.getByTestId(ids.Favorite));
    expect([heart(), isBusy()]).toEqual([false, true]);
    await wait(10);
    expect([heart(), isBusy()]).toEqual([true, false]);

    // P1 is a favourite by now, so the same button removes it.
    await press(ids.Favorite);
    expect(gateway.names()).toContain('DELETE checkout/wishlist/P1');
  });

  test('a store consultant has none', async () => {
    const toggleFavorite = jest.fn();
    showList({toggleFavorite});
    // Any id other than 0 marks the customer as a consultant.
    signIn({sales_consultant_id: 7});
    await press(ids.Favorite);
    expect(messages).toEqual(['In modul consultant magazin nu poti seta produse favorite']);
    expect(toggleFavorite).not.toHaveBeenCalled();
    expect(gateway.names()).toEqual([]);
  });

  test('nothing happens while the app is busy', async () => {
    const toggleFavorite = jest.fn();
    showGrid({toggleFavorite});
    // Set after rendering: the buttons have to go by the state at the moment of the press.
    act(() => void store.dispatch(loadingStart()));
    await press(ids.Favorite);
    await press(ids.AddToCart);
    expect(toggleFavorite).not.toHaveBeenCalled();
    expect(gateway.names()).toEqual([]);
  });
});

describe('opening the product', () => {
  test('a double press opens it once', async () => {
    const onPress = jest.fn();
    showGrid({onPress});
    await press(ids.CardContainer);
    await wait(100);
    await press(ids.CardContainer);
    expect(onPress).toHaveBeenCalledTimes(1);
    // With the 100 ms above this makes 200 since the first press, exactly when the pause ends. The
    // ignored press at 100 ms must not have prolonged it.
    await wait(100);
    await press(ids.CardContainer);
    expect(onPress).toHaveBeenCalledTimes(2);
  });

  test.each([
    ['grid', showGrid],
    ['list', showList],
  ])('%s: the name is a link only if the card opens something', (_, showCard) => {
    const card = showCard({onPress: jest.fn()});
    expect(screen.getByRole('link')).toHaveTextContent('Televizor');
    // Otherwise the first card's link would still be on screen beside the second card.
    card.unmount();
    showCard();
    expect(screen.queryByRole('link')).toBeNull();
  });

  test.each([
    ['grid', showGrid],
    ['list', showList],
  ])('%s: a double press on the heart opens nothing', async (_, showCard) => {
    const onPress = jest.fn();
    showCard({onPress, toggleFavorite: jest.fn()});
    await press(ids.Favorite);
    // The second tap hits the loading layer over the card.
    await press(ids.CardContainer);
    expect(onPress).not.toHaveBeenCalled();
  });

  test.each([
    ['grid', showGrid],
    ['list', showList],
  ])('%s: a press beside the compare button is ignored for a moment', async (_, showCard) => {
    const [onPress, compare] = [jest.fn(), jest.fn()];
    showCard({onPress, compare});
    await press(ids.Compare);
    // Tests the 400 ms pause from both sides: a press at 399 is ignored, one at 400 opens the
    // product.
    await wait(399);
    await press(ids.CardContainer);
    expect([compare.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0]);
    await wait(1);
    await press(ids.CardContainer);
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});
