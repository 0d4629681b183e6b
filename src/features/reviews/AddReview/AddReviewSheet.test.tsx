/*
 * Tests the review sheet from the outside: each test renders it over a scripted gateway, fills it
 * in by test ID and checks the requests, messages and callbacks. The cases cover a product review,
 * a seller review, closing the form while the answer is pending, and photos. A held answer lets a
 * test act between sending and the shop's reply. The services must be published before rendering,
 * as the form calls them through the shared registry.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {type ReactNode, useState} from 'react';

import {useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {PermissionsService} from '@/gateway/services/PermissionsService';
import {ReviewService} from '@/gateway/services/ReviewService';
import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import {permissions} from '@/platform/permissions';
import {pickPhoto, type PickedPhoto} from '@/platform/photoPicker';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press, typeInto} from '@/testing/userActions';

import {AddReviewSheet} from './AddReviewSheet';
import type {ReviewSubject} from './useReviewForm';

// Shows its children only while visible, so closing the sheet also unmounts the form, and no sheet
// animation has to be waited for.
jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));
jest.mock('@/platform/photoPicker', () => ({pickPhoto: jest.fn()}));

/**
 * The gateway scripts and records requests under method and path, written as one text.
 */
const REVIEW = 'POST review/reviews';
const REQUIRED = 'Acest camp este obligatoriu';
const BODY = 'Merge bine de trei luni, fara zgomot.';

const onClose = jest.fn();

/**
 * Starts each test with a new gateway and freshly published services. The returned gateway scripts
 * the answers and lists the requests that went out.
 */
function openForm(subject: ReviewSubject, preRating?: number) {
  const gateway = scriptGateway();
  publishServices({
    reviewService: new ReviewService(),
    permissionsService: new PermissionsService(),
  } as ServiceRegistry);
  const Page = () => <AddReviewSheet isOpen subject={subject} preRating={preRating} onClose={onClose} />;
  renderScreen(Page);
  return gateway;
}

/**
 * Reads the text of the message that is currently shown, and throws when there is none.
 */
const message = () => screen.getByTestId('GeneralMessage').props.children;
/**
 * Ticks both required consents, without which the form isn't sent.
 */
const agree = async () => {
  await press('acceptTermsButton');
  await press('gdprButton');
};

// onClose and pickPhoto are shared by all tests, so their recorded calls must be cleared for the
// counts to hold.
beforeEach(() => jest.clearAllMocks());
// Gives performance.now and permissions.request their real behaviour back after the photo test
// spied on them.
afterEach(() => jest.restoreAllMocks());

test('a review goes out once, and what was written stays when the shop refuses it', async () => {
  const gateway = openForm({productSKU: 'A1', productID: 7});
  await press('continueButton');
  // One message for each empty field: rating, title, content, terms and gdpr.
  expect(screen.getAllByText(REQUIRED)).toHaveLength(5);
  await press('Review/Star/4');
  // Two characters are one short of the minimum, so the length message replaces the one for a
  // missing title.
  await typeInto('AddReview/Title', 'Bu');
  screen.getByText('Acest camp trebuie sa contina minimum 3 caractere');
  // Presses the suggestion chip, which overwrites "Bu" with a valid title of three characters and
  // validates it at once.
  fireEvent.press(screen.getByText('Bun'));
  await typeInto('AddReview/Content', BODY);
  await agree();
  expect(screen.queryByText(REQUIRED)).toBeNull();

  // The answer is held back, so the second press below falls into the time when the first request
  // is still under way. It must not add another request.
  const answer = gateway.hold(REVIEW);
  fireEvent.press(screen.getByTestId('continueButton'));
  await act(untilIdle);
  await press('continueButton');
  expect(gateway.requests).toHaveLength(1);
  expect(gateway.requests[0].body).toEqual({
    body: BODY,
    productId: 7,
    rating: 4,
    title: 'Bun',
    terms: true,
    images: [],
    sku: 'A1',
  });

  // A refusal shows the shop's own words and leaves the sheet open with its input, so the customer
  // can correct it and send again.
  await act(() => answer.fail(400, {message: 'Recenzia contine cuvinte nepermise.'}));
  expect(message()).toBe('Recenzia contine cuvinte nepermise.');
  expect(onClose).not.toHaveBeenCalled();
  expect(screen.getByTestId('AddReview/Content').props.value).toBe(BODY);

  gateway.answer(REVIEW, {});
  await press('continueButton');
  expect(onClose).toHaveBeenCalledTimes(1);
  // The thanks are shown by a timer after the sheet has closed, so the test has to wait for them.
  await screen.findByText('Recenzia a fost adaugata cu success!');
});

test("a seller's review needs no title", async () => {
  const seller = {sellerId: 12, sellerName: 'Electro Nord', orderIncrementId: '1000017'};
  const gateway = openForm(seller, 5);
  await typeInto('AddReview/Content', BODY);
  await agree();
  await press('continueButton');
  // The subject's fields are sent along with the rating of 5 passed as preRating. The empty title
  // is left out of the body altogether.
  expect(gateway.requests.map(({name, body}) => [name, body])).toEqual([
    ['POST review/seller_reviews', {...seller, rating: 5, body: BODY}],
  ]);
});

test.each([
  ['still open', true],
  ['closed while the review was on its way', false],
])('the thanks for a review lead on when its form was %s: %s', async (_, staysOpen) => {
  const onThanked = jest.fn();
  // Both variables are set while Page renders, which lets the test close the form and the message
  // from outside the component.
  let leave = () => undefined as void;
  let closeMessage: (() => void) | undefined;
  const gateway = scriptGateway();
  publishServices({reviewService: new ReviewService()} as ServiceRegistry);
  renderScreen(function Page() {
    const [isOpen, setIsOpen] = useState(true);
    leave = () => setIsOpen(false);
    // Read again on each render, so it holds the action of the message once that is shown.
    closeMessage = useGeneralMessage().message?.customCancelAction;
    const form = {subject: {sellerId: 12, sellerName: 'Nord', orderIncrementId: '17'}, preRating: 5};
    return <AddReviewSheet {...form} isOpen={isOpen} onClose={leave} onThanked={onThanked} />;
  });
  await typeInto('AddReview/Content', BODY);
  await agree();
  // Keeps the review on its way, so that the form can be closed before the shop answers.
  const answer = gateway.hold('POST review/seller_reviews');
  await press('continueButton');
  if (!staysOpen) {
    act(leave);
  }
  await act(() => answer.answer({}));
  await screen.findByText('Recenzia a fost adaugata cu success!');
  // Stands for the customer closing the message. When the form was closed earlier the message
  // carries no action, and nothing is called.
  closeMessage?.();
  expect(onThanked).toHaveBeenCalledTimes(staysOpen ? 1 : 0);
});

test('photos need the permission each time, and can be taken away again', async () => {
  openForm({productSKU: 'A1'});
  // A second press right after the first would count as a double tap.
  let time = 0;
  // Each reading of the clock is 1000 ms later than the one before.
  jest.spyOn(performance, 'now').mockImplementation(() => (time += 1000));
  const request = jest.spyOn(permissions, 'request').mockResolvedValue('blocked');
  await press('Photos/Add');
  expect(message()).toBe('Nu ai oferit permisiunile necesare pentru accesarea galeriei foto.');
  expect(pickPhoto).not.toHaveBeenCalled();

  request.mockResolvedValue('granted');
  // Every pick returns this same photo, so the counts below also show that duplicates are kept as
  // separate photos.
  const photo = {uri: 'file:///1.jpg', extension: 'jpg', fileSize: 900, base64: 'AAAA'} as PickedPhoto;
  jest.mocked(pickPhoto).mockResolvedValue(photo);
  // Five picks fill the form, and the sixth press adds nothing.
  for (let count = 1; count <= 6; count += 1) {
    await press('Photos/Add');
  }
  expect(screen.getAllByTestId('Photos/Remove')).toHaveLength(5);
  // One request was blocked and five were granted. The press at the limit of five photos doesn't
  // ask for the permission.
  expect(request).toHaveBeenCalledTimes(6);
  fireEvent.press(screen.getAllByTestId('Photos/Remove')[0]);
  expect(screen.getAllByTestId('Photos/Remove')).toHaveLength(4);
});
