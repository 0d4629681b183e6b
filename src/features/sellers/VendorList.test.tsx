/*
 * Renders the offer list in a test navigator and checks what a user sees, which parameters the
 * link passes on and what reaches the cart request. The scripted gateway can hold or fail that
 * request, which makes double presses and refusals repeatable.
 */
import {act, screen} from '@testing-library/react-native';

import {subscribeToAdditions} from '@/features/cart/AddSheetContentV2/showAddedToCart';
import type {ProductOffer} from '@/models/product';
import {navigationRef} from '@/navigation/navigate';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {VendorList} from './VendorList';

/**
 * The id is also used for the price, name and key, so `offerOf(12)` costs 12 and belongs to
 * "Vanzator 12". The cast lets the partial object pass as an offer.
 */
const offerOf = (id: number, status = 1): ProductOffer =>
  ({
    seller: {id, name: `Vanzator ${id}`, url_key: `v${id}`},
    price: {selling_price: id, base_price: id, discount_type: 'regular'},
    stock: {status},
  }) as ProductOffer;

const ADD = 'POST checkout/cart/item';
const Other = () => null;

/**
 * One benefit has no seller ids and one is limited to seller 12. The other screens are registered
 * so that links have somewhere to lead.
 */
function openList(offers: ProductOffer[]) {
  renderScreen(
    () => (
      <VendorList
        isPreviewMode
        sku="A1"
        offers={offers}
        benefits={[{title: 'Pentru toti'}, {title: 'Cadou 12', seller_ids: [12]}]}
      />
    ),
    {name: 'Offers', otherScreens: {VendorsProductsScreen: Other, VendorPage: Other}},
  );
}

afterEach(() => jest.restoreAllMocks());

test('three offers are shown, each with the benefits of its seller; the others are a press away', async () => {
  // The preview cuts off 31. Of the three cards left, 3 is the shop and has no link, so only 12
  // and 25 count as seller links.
  const offers = [3, 12, 25, 31].map(id => offerOf(id));
  openList(offers);
  expect(screen.getAllByTestId('Product/AddOffer')).toHaveLength(3);
  expect(screen.getAllByText(/Pentru toti/)).toHaveLength(3);
  expect(screen.getAllByText(/Cadou/)).toHaveLength(1);
  expect(screen.getAllByTestId('Product/OfferSeller')).toHaveLength(2); // the shop itself has no page
  await press(screen.getByTestId('Product/AllOffers'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({sku: 'A1', offers});
});

test('an offer whose stock is unknown can be bought, and its card says nothing of the stock', async () => {
  const gateway = scriptGateway();
  // An undefined status isn't among the values that block a sale, so the button works while the
  // stock label is left out.
  openList([{...offerOf(12), stock: {}}]);
  expect(screen.queryByText('N/A')).toBeNull();
  await press('Product/AddOffer');
  expect(gateway.names()).toContain(ADD);
});

test('an offer goes into the cart once, from its own seller; a refusal is told', async () => {
  const gateway = scriptGateway();
  const confirm = jest.fn();
  const stopListening = subscribeToAdditions(confirm);
  openList([offerOf(12), offerOf(25), offerOf(31, 4)]);
  const [first, second, inStoresOnly] = screen.getAllByTestId('Product/AddOffer');
  // Holding the answer keeps the first request open while the second press arrives.
  const answer = gateway.hold(ADD);
  await press(second);
  await press(second);
  await press(inStoresOnly);
  await act(() => answer.answer({cart: {token: 't', items: {}}}));
  expect(gateway.requests.filter(({name}) => name === ADD).map(({body}) => body)).toEqual([
    {sku: 'A1', quantity: 1, seller_id: 25},
  ]);
  expect(confirm.mock.calls).toMatchObject([[{sku: 'A1', seller_id: 25}]]);

  // The count of confirmations below stays at the one from the earlier success, because a refused
  // addition must not be announced.
  gateway.fail(ADD, 400, {message: 'Stoc epuizat'});
  await press(first);
  expect(screen.getByTestId('GeneralMessage').children.join('')).toBe('Stoc epuizat');
  expect(confirm).toHaveBeenCalledTimes(1);
  stopListening();
});
