/*
 * Follows campaigns, brand pages and notifications from their entry points to listings and
 * products, and checks what Back restores at each stage. Failures are switched on in the shop by
 * path before the page asks for it, and new notifications are put straight into the shop's list.
 * Most checks concern the state that remains after a step: the marked category, the filters, the
 * address or the dot on the bell.
 */
import {button, expect, openApp, test, visible} from './fixture';

test('from a banner through a campaign’s categories and filters to a product, and back', async ({page}) => {
  await openApp(page);
  await page.getByTestId('Banner/1').click();
  await expect(page.getByRole('heading', {name: 'Electrocasnice mari'})).toBeVisible();

  await visible(page, 'Campaign/Categories').click();
  await visible(page, 'expand').filter({hasText: 'Telefoane mobile'}).click();
  await page.getByRole('checkbox', {name: /^Auralis/}).click();
  await button(page, 'Afiseaza').click();
  const names = visible(page, 'ProductsListing/CardContainer');
  await expect(names.first()).toContainText('Auralis');
  // The chosen category has to come first in the row, which is why only the first entry is
  // compared.
  await expect(visible(page, 'Campaign/Category').first()).toHaveText('Telefoane mobile');

  // The last filter goes, and with it its row.
  await button(page, 'Sterge filtrul Auralis').click();
  // A card of another brand shows that the listing itself was loaded without the filter, not
  // merely that the filter's button went.
  await expect(names.filter({hasNotText: 'Auralis'}).first()).toBeVisible();

  // The name is kept before the press, as the card is gone once the product page is open.
  const name = await names.first().getByRole('link').first().innerText();
  await names.first().getByRole('link').first().click();
  await expect(page).toHaveURL(/\/cpd\//);
  await expect(page.getByText(name).filter({visible: true}).first()).toBeVisible();
  await page.goBack();
  await expect(visible(page, 'Campaign/Category').first()).toHaveText('Telefoane mobile');
});

test('a campaign that can’t be loaded can be asked for again; one that has ended says so', async ({
  page,
  shop,
}) => {
  // Only the first request is refused, so the press on "Reincearca" gets the real campaign.
  shop.controls.switchOn({
    name: 'campaign',
    path: 'promo/campaign/zilele-casei',
    times: 1,
    effect: {refuseWith: 500, body: {}},
  });
  await openApp(page, '/promo/zilele-casei');
  await button(page, 'Reincearca').click();
  await expect(page.getByRole('heading', {name: 'Electrocasnice mari'})).toBeVisible();

  // After a failure the category that was asked for is marked, and the one before can be opened again.
  const category = visible(page, 'Campaign/Category');
  await category.filter({hasText: 'Televizoare'}).click();
  await expect(visible(page, 'ProductsListing/CardContainer').first()).toContainText('Televizor');
  // This refusal has no limit of one time, and its path names a single category. Laptopuri keeps
  // failing while Televizoare can still be loaded.
  shop.controls.switchOn({
    name: 'category',
    path: 'promo/campaign/zilele-casei/laptopuri',
    effect: {refuseWith: 500, body: {}},
  });
  await category.filter({hasText: 'Laptopuri'}).click();
  await expect(button(page, 'Reincearca')).toBeVisible();
  await expect(category.first()).toHaveText('Laptopuri');
  await category.filter({hasText: 'Televizoare'}).click();
  await expect(visible(page, 'ProductsListing/CardContainer').first()).toContainText('Televizor');

  await openApp(page, '/promo/vara-trecuta');
  await expect(page.getByText('Aceasta promotie nu mai este valabila')).toBeVisible();
});

test('a brand’s page three levels deep, and a listing from which Back returns to it', async ({page}) => {
  await openApp(page, '/shop/auralis/');
  // The first tile leads to its section further down.
  const section = page.getByRole('heading', {name: 'Telefoane și tablete'});
  // Measures the heading's distance from the top of the window, which shrinks as the page scrolls
  // down. There is no box for an element that isn't shown, so the heading has to be visible first.
  const place = async () => (await section.boundingBox())!.y;
  await expect(section).toBeVisible();
  const before = await place();
  await visible(page, 'Telefoane și tablete').first().click();
  // Scrolling may take a while, so the position is asked for repeatedly. A move of more than 100
  // pixels rules out a slight shift of the layout.
  await expect.poll(place).toBeLessThan(before - 100);
  await visible(page, 'Telefoane mobile').first().click();
  await expect(page).toHaveURL(/\/shop\/auralis\/telefoane-tablete\/telefoane$/);
  await visible(page, 'Smartphone').first().click();
  await expect(page).toHaveURL(/\/smartphone\/cpl/);
  await expect(page.getByText('1 filtru').filter({visible: true})).toBeVisible();
  // Back takes the link's filter off first.
  await page.goBack();
  await expect(page.getByText('0 filtre').filter({visible: true})).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/\/shop\/auralis\/telefoane-tablete\/telefoane$/);
  await expect(visible(page, 'Smartphone').first()).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/\/shop\/auralis\/?$/);
  // So do the other listings that its menu leads to.
  await visible(page, 'Brand/MenuItem').filter({hasText: 'Resigilate'}).click();
  await expect(page).toHaveURL(/\/resigilate\//);
  await page.goBack();
  await expect(page).toHaveURL(/\/shop\/auralis\/?$/);
});

test('a new notification puts a dot on the bell, which is gone once it has opened its campaign', async ({
  page,
  shop,
}) => {
  const dot = page.getByTestId('SearchBar/NewNotification');
  await openApp(page);
  await page.getByTestId('SearchBar/Notifications').click();
  // The two existing notifications are opened first, so that the dot further down can only stand
  // for the one added next.
  await expect(visible(page, 'Notifications/Card')).toHaveCount(2);

  shop.controls.notifications.unshift({
    id: 'n-201',
    name: 'Lichidare de stoc',
    contents: {en: 'A început.'},
    completed_at: 1_700_000_000,
    data: {url: 'velmar://promo/lichidare-de-stoc/tv'},
  });
  // The app is opened again so that it learns of the notification added to the shop.
  await openApp(page);
  await expect(dot).toBeVisible();
  await page.getByTestId('SearchBar/Notifications').click();
  await page.getByRole('link', {name: /^Lichidare de stoc/}).click();
  await expect(page).toHaveURL(/\/promo\/lichidare-de-stoc\/tv/);
  await expect(page.getByRole('heading', {name: 'Televizoare'}).first()).toBeVisible();
  await page.goBack();
  await expect(visible(page, 'Notifications/Card')).toHaveCount(3);
  await page.goBack();
  // The bell is awaited first: a dot also counts as hidden while the page has not been drawn.
  await expect(page.getByTestId('SearchBar/Notifications')).toBeVisible();
  await expect(dot).toBeHidden();
});
