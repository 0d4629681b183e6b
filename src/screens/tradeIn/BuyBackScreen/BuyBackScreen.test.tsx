/*
 * Drives the whole trade-in through the rendered screen, with a scripted gateway answering the
 * requests, and checks what is submitted and shown. The helpers open the sheet, press a text and
 * wait until the requests have settled, or type into the search field. The last test calls the
 * functions of estimate directly, for cases that need no screen.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import type {BuyBackInfo, Grade} from '@/models/promotions';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {BuyBackScreen} from './BuyBackScreen';
import {getWeakestGrade, handleSearch, nameOf} from './estimate';

// Shows the children just while the modal is visible, so a missing search field proves that the
// sheet was closed.
jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

/**
 * The gateway names a request by its method and path. These names have no leading slash, although
 * the submission is posted with one.
 */
const DATA = 'GET reriduzodevodudo/remote-tradein/get-data';
const SUBMIT = 'POST reriduzodevodudo/remote-tradein/submit-data';

/**
 * Option texts join the id and the grade, such as "2A", so that each text is found once on the
 * screen.
 */
const question = (question_id: number, ...grades: Grade[]) => ({
  question_id,
  question_text: `Intrebarea ${question_id}`,
  options: grades.map(grade => ({option: `${question_id}${grade}`, grade})),
});
/**
 * For the first device grade A is worth 450, the higher of 300 and 450, grade B is worth 0, and C
 * and D have no price. The second device has no offers at all. The questions come as 2, 1 to show
 * that the answers are sorted before they are sent.
 */
const info: BuyBackInfo = {
  reference_number: 'BB-7',
  devices: [
    {make: 'Auralis', model: 'Nova', memory: '64', offers: [{grades: {A: 300, B: 0}}, {grades: {A: 450}}]},
    {make: 'Nordek', model: 'Vega', memory: '64', offers: []},
  ],
  questions: [question(2, 'A', 'B', 'C'), question(1, 'A', 'D')],
};

async function open(script: Record<string, unknown>) {
  const gateway = scriptGateway(script);
  renderScreen(BuyBackScreen);
  await act(untilIdle);
  // The button stands both above and below the steps, so the first of the two is pressed.
  fireEvent.press(screen.getAllByText('Vezi estimare de buy back')[0]);
  // A function rather than a list, because the requests are made after open has returned. It
  // unwraps the request object from each body.
  const submitted = () =>
    gateway.requests
      .filter(({name}) => name === SUBMIT)
      .map(({body}) => (body as {request: Record<string, unknown>}).request);
  return {gateway, submitted};
}
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await act(untilIdle);
};
const search = (text: string) => fireEvent.changeText(screen.getByTestId('BuyBack/Search'), text);

test('a name typed early finds its device, whose best offer is accepted, and a refusal is told', async () => {
  const gateway = scriptGateway();
  // Keeps the device data back, so the name is typed while there is nothing to search. The text
  // stays in the field and is matched as soon as the data arrives.
  const data = gateway.hold(DATA);
  renderScreen(BuyBackScreen);
  await act(untilIdle);
  fireEvent.press(screen.getAllByText('Vezi estimare de buy back')[0]);
  search('NOVA');
  await act(() => data.answer(info));
  await press('Auralis - Nova');
  await press('2A');
  // The second answer completes the set and submits the estimate. The repeated press that follows
  // must not submit another, so a single request is expected.
  await press('1A');
  await press('1A');
  const requests = () => gateway.requests.filter(({name}) => name === SUBMIT).map(({body}) => body);
  const request = {
    reference_number: 'BB-7',
    make: 'Auralis',
    model: 'Nova',
    memory: '64',
    device_grade: 'A',
    offer_price: 450,
    offer_status: 0,
    questions: [
      {question_id: 1, selected_answer: '1A', selected_grade: 'A'},
      {question_id: 2, selected_answer: '2A', selected_grade: 'A'},
    ],
  };
  expect(requests()).toEqual([{request}]);

  // Lets the acceptance fail. It carries the same request with offer_status 1, the server's
  // message is shown, and the sheet has closed without waiting for the answer.
  gateway.fail(SUBMIT, 400, {message: 'Oferta a expirat'});
  await press('Da');
  expect(requests().at(-1)).toEqual({request: {...request, offer_status: 1}});
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent('Oferta a expirat');
  expect(screen.queryByTestId('BuyBack/Search')).toBeNull();
});

// The last column lists the prices submitted. Without any price for the condition nothing is sent;
// a price of 0 is sent, though the shopper sees the same message in both cases.
test.each([
  ['nobody offers anything', 'vega', 'Nordek - Vega', '2A', []],
  ['the condition has no price', 'nova', 'Auralis - Nova', '2C', []],
  ['the price is 0', 'nova', 'Auralis - Nova', '2B', [0]],
])('a device is unavailable when %s', async (_, text, device, answer, prices) => {
  const {submitted} = await open({[DATA]: info});
  search(text);
  await press(device);
  await press('1A');
  await press(answer);
  expect(screen.getByText(/nu mai are valoare de buy-back/)).toBeTruthy();
  expect(screen.queryByText('Da')).toBeNull();
  expect(submitted().map(({offer_price}) => offer_price)).toEqual(prices);
});

test('devices that could not be loaded come with a press', async () => {
  // With an empty script the data has no answer, so the sheet offers a retry instead of the search
  // field.
  const {gateway} = await open({});
  gateway.answer(DATA, info);
  fireEvent.press(screen.getByTestId('LoadFailure/Retry'));
  await act(untilIdle);
  search('or');
  expect(screen.getByText('Nordek - Vega')).toBeTruthy();
});

// The text must lie within the make or within the model: "auralis nova" spans both and finds
// nothing, while "R" finds both devices by their makes. A blank text finds none.
test('make and model are searched apart; memory tells devices of one name apart; the worst condition counts', () => {
  const [nova, vega] = info.devices;
  const names = (devices: BuyBackInfo['devices']) => devices.map(device => nameOf(device, devices));
  expect(names([nova, {...nova, memory: '128'}, vega])).toEqual([
    'Auralis - Nova, 64',
    'Auralis - Nova, 128',
    'Nordek - Vega',
  ]);
  const found = (text: string) => handleSearch(info.devices, text).map(({model}) => model);
  expect([found(' '), found('auralis nova'), found('R')]).toEqual([[], [], ['Nova', 'Vega']]);
  const answers = (...grades: string[]) =>
    grades.map(grade => ({question_id: 1, selected_answer: '', selected_grade: grade as Grade}));
  expect(getWeakestGrade(answers('B', 'D', 'C'))).toBe('D');
  // An unknown grade has the index -1 and A has 0, so A counts as the weaker of the two.
  expect(getWeakestGrade(answers('X', 'A'))).toBe('A');
});
