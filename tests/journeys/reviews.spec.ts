/*
 * Reads, sorts, writes and changes reviews as a signed-in customer, and asks a question as a guest
 * who signs in on the way. Results are mostly judged by what the page shows; where the request
 * itself matters, the test starts waiting for it before the action that sends it. A lost answer
 * and a held request together show how the list of reviews behaves while a change is uncertain.
 */
import type {Page} from '@playwright/test';

import {expect, holdRequests, openApp, signIn, test, visible} from './fixture';
import {PASSWORD} from '../../local-shop/world/people/people';

/**
 * A string matches any part of a button's name. The title helper is exact instead, so 'Recomand'
 * isn't satisfied by a review titled 'Recomand tuturor'.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name}).filter({visible: true});
const title = (page: Page, text: string) => page.getByText(text, {exact: true}).filter({visible: true});

/** Smallest PNG there is: one pixel. */
const PIXEL = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

async function addPhoto(page: Page, name: string) {
  // The wait for the file chooser starts before the click that opens it. The picture is handed
  // over from memory, so no file has to exist on disk.
  const chooser = page.waitForEvent('filechooser');
  await visible(page, 'Photos/Add').click();
  await (await chooser).setFiles({name, mimeType: 'image/png', buffer: PIXEL});
}

test('reviews are sorted and filtered, their photos looked at, and one is voted for', async ({page}) => {
  await signIn(page, 'ana@example.com');
  await openApp(page, '/x/cpd/CST1001/');
  await visible(page, 'Product/Reviews/Action').click();
  await expect(visible(page, 'Vote/like').first()).toBeVisible();

  // Listening starts before the sort is chosen, and the address must carry the new order, so the
  // first loading of the reviews doesn't count.
  const ordered = page.waitForRequest(/review\/reviews\/\?.*sortBy=upvotes/);
  await visible(page, 'Reviews/Sort').click();
  await page.getByRole('radio', {name: 'Cele mai votate'}).click();
  await ordered;
  await visible(page, 'Reviews/Filter').click();
  await page.getByRole('radio', {name: 'Doar recenziile cu 1 stea'}).click();
  await visible(page, 'Reviews/ApplyFilter').click();
  // These checks repeat until the filtered reviews have replaced the old ones: two with one star
  // remain and none with five.
  await expect(page.getByLabel('1 din 5 stele')).toHaveCount(2);
  await expect(page.getByLabel('5 din 5 stele').filter({visible: true})).toHaveCount(0);

  const like = visible(page, 'Vote/like').first();
  // Reads the number once, before the vote. A label with (12) gives 12, and (13) is expected
  // afterwards; a label without digits fails the test here.
  const votes = Number((await like.textContent())!.match(/\d+/)![0]);
  await like.click();
  await button(page, 'Inchide').click();
  await expect(like).toContainText(`(${votes + 1})`);

  await visible(page, 'Reviews/Photos').click();
  await visible(page, 'ReviewImages/Photo').first().click();
  await expect(page.getByAltText('Fotografia 1 din 3', {exact: true})).toBeVisible();
  await visible(page, 'ReviewImage/next').click();
  await expect(page.getByAltText('Fotografia 2 din 3', {exact: true})).toBeVisible();
  // The vote is offered beside the enlarged photo too.
  await expect(visible(page, 'Vote/like')).toBeVisible();
});

test('a review is written with two photos, changed, and loses one of them', async ({page}) => {
  await signIn(page, 'ana@example.com');
  await visible(page, 'Recenziile mele').click();
  await visible(page, 'Review/Star/4').first().click();
  // No title is typed: pressing this suggestion supplies it, and the same word is expected later
  // as the title of the published review.
  await button(page, 'Recomand').click();
  await visible(page, 'AddReview/Content').fill('Il folosim in fiecare zi si suntem multumiti de el.');
  await addPhoto(page, '1.png');
  await expect(visible(page, 'Photos/Remove')).toHaveCount(1);
  await visible(page, 'acceptTermsButton').click();

  // The input is kept while the terms are open.
  await visible(page, 'gdprButton/Link').click();
  await expect(page.getByText(/^Ultima actualizare/)).toBeVisible();
  // The form isn't visible while the terms are open, so finding the text after going back shows
  // that the input was kept.
  await expect(visible(page, 'AddReview/Content')).toHaveCount(0);
  await page.goBack();
  await expect(visible(page, 'AddReview/Content')).toHaveValue(/^Il folosim/);
  await addPhoto(page, '11.png');
  // Two photos, counting the one added before the terms were opened, so the photo was kept along
  // with the text.
  await expect(visible(page, 'Photos/Remove')).toHaveCount(2);
  await visible(page, 'gdprButton').click();
  await visible(page, 'continueButton').click();
  await expect(page.getByText('Recenzia a fost adaugata cu success!')).toBeVisible();
  await button(page, 'Inchide').click();

  await expect(title(page, 'Recomand')).toBeVisible();
  await visible(page, 'MyReviews/Edit').first().click();
  await visible(page, 'EditReview/Title').fill('Recomand tuturor');
  // One of two photos goes, which is why the saved review must offer 'fotografia 1 din 1'.
  await visible(page, 'Photos/Remove').first().click();
  await visible(page, 'continueButton').click();
  await expect(title(page, 'Recomand tuturor')).toBeVisible();
  await expect(button(page, 'Mareste fotografia 1 din 1')).toBeVisible();
});

test('a changed review is in the list though the answer got lost, and nobody can change it again before', async ({
  page,
  shop: {controls},
}) => {
  await signIn(page, 'ana@example.com');
  await visible(page, 'Recenziile mele').click();
  await page.getByText('Recenzii publicate', {exact: true}).click();
  // A locator is looked up anew at each use, so it finds the button again after the form has been
  // opened and left.
  const edit = visible(page, 'MyReviews/Edit').first();
  await edit.click();
  await visible(page, 'EditReview/Title').fill('Recomand tuturor');
  // With no times limit, asking again brings no answer either. The new title can only be seen by
  // loading the list afresh.
  controls.switchOn({name: 'lost', path: 'customer/reviews/', effect: {loseAnswer: true}});
  // The pattern wants something after the last slash and no query: customer/reviews/12 is held,
  // customer/reviews/?page=1 isn't.
  const answer = await holdRequests(page, /customer\/reviews\/[^?]+$/);
  await visible(page, 'continueButton').click();
  await page.goBack();
  // As long as the change is under way, the review can't be opened for another one.
  await expect(edit).toBeDisabled();
  answer();
  // The message only says that no answer came. The shop has made the change nevertheless, so the
  // list shows the new title and the button works again.
  await expect(page.getByText(/^Nu am primit raspunsul la cererea ta/)).toBeVisible();
  await button(page, 'Inchide').click();
  await expect(title(page, 'Recomand tuturor')).toBeVisible();
  await expect(edit).toBeEnabled();

  await openApp(page, '/x/cpd/CST1001/');
  // The same customer can also change a review from the product's page, and the new title must
  // appear there.
  await visible(page, 'Review/Edit').click();
  await visible(page, 'EditReview/Title').fill('Recomand si acum');
  await visible(page, 'continueButton').click();
  await expect(page.getByText('Recomand si acum')).toBeVisible();
});

test('a guest signs in to ask a question', async ({page}) => {
  await openApp(page, '/x/cpd/MSR1001/');
  await visible(page, 'Product/Questions/Action').click();
  await button(page, 'Adauga o intrebare').click();
  await button(page, 'Autentifica-te').click();
  await visible(page, 'emailField').fill('ana@example.com');
  await visible(page, 'passwordField').fill(PASSWORD);
  await visible(page, 'loginButton').click();

  // Signing in leads back to the questions, where the button now opens the form instead of asking
  // for an account.
  await button(page, 'Adauga o intrebare').click();
  await visible(page, 'AddQuestion/Body').fill('Se aude noaptea?');
  // Both the method and the end of the address are checked, because loading the questions may use
  // a similar address.
  const sent = page.waitForRequest(
    request => request.method() === 'POST' && /questions$/.test(request.url()),
  );
  await visible(page, 'continueButton').click();
  expect((await sent).postDataJSON()).toMatchObject({body: 'Se aude noaptea?', sku: 'MSR1001'});
  await expect(page.getByText('Intrebarea ta a fost trimisa spre aprobare.')).toBeVisible();
});
