import {act, fireEvent, screen} from '@testing-library/react-native';

import {LONGEST_WAIT} from '@/state/cart/changeCart';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {PackCard} from './PackCard';

const member = (sku: string) => ({sku, name: `Produs ${sku}`, price: 10, regular_price: 10});

function openPack() {
  const gateway = scriptGateway();
  renderScreen(
    () => <PackCard product={member('A')} pack={{price: 18, products: [member('B'), member('C')]}} />,
    {name: 'Pack'},
  );
  return gateway;
}

async function addPack(answers: ('added' | 'refused' | 'lost')[]) {
  const gateway = openPack();
  const held = gateway.hold('POST checkout/cart/item');
  fireEvent.press(screen.getByTestId('addPromoPackToCart'));
  fireEvent.press(screen.getByTestId('addPromoPackToCart'));
  await act(untilIdle);
  let pending = held;
  for (const [index, answer] of answers.entries()) {
    const next = gateway.hold('POST checkout/cart/item');
    await act(async () => {
      if (answer === 'added') {
        await pending.answer({cart: {token: `t${index}`, items: {}}});
      } else {
        await pending.fail(answer === 'refused' ? 400 : undefined, {message: 'Stoc epuizat'});
      }
    });
    pending = next;
  }
  return gateway.requests.filter(({name}) => name === 'POST checkout/cart/item').map(({body}) => body);
}

const message = () => screen.getByTestId('GeneralMessage').children.join('');

afterEach(() => jest.restoreAllMocks());

test('the products go into the cart one after the other, once, from the seller of the page', async () => {
  const bodies = await addPack(['added', 'added', 'added']);
  expect(bodies).toEqual(['A', 'B', 'C'].map(sku => ({sku, quantity: 1, seller_id: 1})));
  expect(message()).toBe('Produsele au fost adaugate in cos');
});

test.each([
  [['added', 'added', 'refused'], 'Doar o parte din produse au fost adaugate in cos'],
  [['refused', 'refused', 'refused'], 'Ne pare rau dar produsul nu mai este pe stoc'],
  [['added', 'lost', 'refused'], expect.stringContaining('Verifica in cos')],
] as const)('after %j the shopper reads "%s"', async (answers, text) => {
  await addPack([...answers]);
  expect(message()).toEqual(text);
});

test('a pack that the shop adds slowly is not called sold out', async () => {
  const gateway = openPack();
  gateway.hold('POST checkout/cart/item');
  jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick']});
  fireEvent.press(screen.getByTestId('addPromoPackToCart'));
  await act(() => jest.advanceTimersByTimeAsync(4 * LONGEST_WAIT));
  jest.useRealTimers();
  expect(message()).toMatch(/poate aparea in cos in cateva momente/);
});
