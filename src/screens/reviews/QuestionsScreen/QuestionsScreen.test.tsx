import {act, fireEvent, screen, within} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import {ReviewService} from '@/gateway/services/ReviewService';
import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import type {Customer} from '@/models/customer';
import type {CatalogProduct} from '@/models/product';
import {getProductInfoSuccess} from '@/state/product/actions';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {QuestionsScreen} from './QuestionsScreen';

jest.mock('@/components/BottomModal/BottomModal', () => {
  const {View} = jest.requireActual('react-native');
  return {
    BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) =>
      visible ? <View testID="Sheet">{children}</View> : null,
  };
});

const LIST =
  'GET review/questions/?limit=5&page=0&sortBy=date&orderBy=desc&productSku=A-RED&productSku=A-BLUE';

const question = {
  _id: 'q1',
  productSku: 'A-BLUE',
  body: 'Intra in priza?',
  date: '2026-03-17T10:00:00',
  customer: {name: 'Ana Pop'},
  community: {upvotes: 3, downvotes: 0},
  customers_upvoting: [],
  customers_downvoting: [9],
  customers_sameQuestion: [],
  children: [
    {
      _id: 'c1',
      customer: {name: 'Dan'},
      date: '2026-03-18T10:00:00',
      body: 'Da.',
      community: {upvotes: 1, downvotes: 1, customers_upvoting: [], customers_downvoting: [9]},
    },
  ],
};

const values = (...labels: string[]) => [
  {id: 1, sku: 'A-RED', label: labels[0], available: true},
  {id: 2, sku: 'A-BLUE', label: labels[1], available: true},
];
const product = {
  id: 7,
  sku: 'A-RED',
  configurable_options: [
    {label: 'Culoare', attribute_code: 'color', values: values('Rosu', 'Albastru')},
    {label: 'Memorie', attribute_code: 'memory', values: values('64 GB', '128 GB')},
  ],
} as CatalogProduct;

const ANSWER = {items: [question], meta: {page: 0, total_pages: 1}};

async function openScreen(gateway = scriptGateway({[LIST]: ANSWER})) {
  publishServices({reviewService: new ReviewService()} as ServiceRegistry);
  const store = createAppStore();
  store.dispatch(setUserInformation({customer: {id: 9} as Customer}));
  store.dispatch(getProductInfoSuccess({product, productSKU: 'A-RED'} as never));
  renderScreen(QuestionsScreen, {params: {productSKU: 'A-RED'}, store});
  await act(untilIdle);
  gateway.requests.length = 0;
  return gateway;
}

afterEach(() => jest.restoreAllMocks());

test('while the questions load, there is nothing to sort or to press yet', async () => {
  const gateway = scriptGateway();
  const answer = gateway.hold(LIST);
  await openScreen(gateway);
  const buttons = () => [screen.queryByTestId('Questions/Sort'), screen.queryByText('Adauga o intrebare')];
  expect(buttons()).toEqual([null, null]);
  await act(() => answer.answer(ANSWER));
  expect(buttons()).not.toContain(null);
});

test('questions are those of all variants; a vote needs no other to be taken back', async () => {
  const gateway = await openScreen();
  screen.getByText('Albastru');
  screen.getByText('128 GB');
  await press(screen.getByTestId('Vote/dislike'));
  await press(screen.getByTestId('Vote/like'));
  await press(screen.getByTestId('Vote/like'));
  expect(gateway.requests.map(({name, body}) => [name, body])).toEqual([
    ['PUT review/questions/upvote/q1', undefined],
  ]);
  screen.getByText('(4)');

  const SAME = 'GET review/questions/sameQuestion/q1?communityCustomerId=9&sameQuestion=1';
  await press(screen.getByTestId('Question/Same'));
  gateway.answer(SAME, {});
  await press(screen.getByTestId('Question/Same'));
  await press(screen.getByTestId('Question/Same'));
  expect(gateway.names().slice(1)).toEqual([SAME, SAME]);
});

test("a comment's vote takes the opposite one back first, and isn't cast without that", async () => {
  const gateway = await openScreen();
  await press(screen.getByTestId('Question/Comments'));
  const like = () => within(screen.getByTestId('Sheet')).getByTestId('Vote/like');
  const [UP, DOWN] = ['PUT review/questions/upvote/c1', 'PUT review/questions/downvote/c1'];

  await press(like());
  expect(gateway.names()).toEqual([DOWN]);

  gateway.answer(DOWN, {});
  gateway.answer(UP, {
    community: {upvotes: 2, downvotes: 0, customers_upvoting: [9], customers_downvoting: []},
  });
  await press(like());
  expect(gateway.requests.slice(1).map(({name, body}) => [name, body])).toEqual([
    [DOWN, {communityCustomerId: 9, downvotes: -1}],
    [UP, {communityCustomerId: 9, upvotes: 1}],
  ]);
  within(screen.getByTestId('Sheet')).getByText('(2)');
});

test('a question is asked once, and the list stays as it was', async () => {
  const gateway = await openScreen();
  await press(screen.getByText('Adauga o intrebare'));
  const send = () => screen.getByTestId('continueButton');
  const type = async (text: string) => {
    fireEvent.changeText(screen.getByTestId('AddQuestion/Body'), text);
    await act(untilIdle);
  };
  await type('Cum?');
  screen.getByText('Acest camp trebuie sa contina minimum 6 caractere');
  await press(send());
  await type('Cum se spala?');
  const answer = gateway.hold('POST review/questions');
  await press(send());
  await press(send());
  await act(() => answer.answer({}));
  expect(gateway.requests.map(({name, body}) => [name, body])).toEqual([
    ['POST review/questions', {body: 'Cum se spala?', productId: 7, sku: 'A-RED'}],
  ]);
  await screen.findByText('Intrebarea ta a fost trimisa spre aprobare.');
});
