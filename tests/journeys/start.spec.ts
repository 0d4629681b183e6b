/*
 * Starts the app under differing conditions: a first visit, a link, maintenance, a block, an ended
 * session and no connection. The conditions are set in the browser's storage, in init scripts or
 * through the shop's controls, and most have to be in place before the page loads, because the app
 * reads them while starting. Recovery is tested by lifting the condition first and then pressing
 * the retry button or waiting for the app to notice.
 */
import {expect, openApp, platformCalls, returnToForeground, test} from './fixture';
import {addItem} from '../../local-shop/families/cart/addItem';
import {KNOWN_PRODUCTS} from '../../local-shop/world/catalogue/showcase';
import {messages} from '../../src/screens/welcome/WelcomeScreen/welcomeMessages';

/**
 * Builds a fault that answers with the given status and body in place of the shop. The body
 * carries the words that the tests then look for on the screen.
 */
const gateway = (name: string, refuseWith: number, body: object) => ({
  name,
  path: '',
  effect: {refuseWith, body},
});

test.describe('the first start', () => {
  test.use({firstVisit: true});

  test('asks for consent, shows the welcome pages once and opens the shop', async ({page}) => {
    await page.goto('/');
    await page.getByText('Refuza tot').click();
    // Goes through the app's own list of messages, so a page added there is covered as well. Each
    // title is awaited before the press, which also checks the order.
    for (const {title} of messages) {
      await expect(page.getByText(title, {exact: true})).toBeVisible();
      await page.getByText('Continua').click();
    }
    await expect(page.getByTestId('HomeTab')).toBeVisible();
    // Consent was refused, so none of the recorded analytics calls may log an event, even after
    // all the welcome pages.
    expect(await platformCalls(page, 'analytics')).not.toContainEqual(
      expect.objectContaining({call: 'logEvent'}),
    );

    // The second start must go straight to the shop: both the refusal and the seen pages have been
    // remembered.
    await page.reload();
    await expect(page.getByTestId('HomeTab')).toBeVisible();
    await expect(page.getByText('Refuza tot')).toBeHidden();
  });

  test('follows a link before the welcome pages, which come at the next start', async ({page}) => {
    await page.goto('/favorite');
    await page.getByText('Accepta tot').click();
    await expect(page.getByTestId('FavoritesTab')).toHaveAttribute('aria-selected', 'true');
    // The welcome pages were put off by the link, not counted as seen, so a plain start still
    // shows them.
    await page.goto('/');
    await expect(page.getByText('Acces la toate promotiile')).toBeVisible();
  });
});

test('a link opens its screen with the way back beneath it', async ({page}) => {
  await openApp(page, '/telefoane/cpl/');
  await expect(page).toHaveURL(/\/telefoane\/cpl/);
  await expect(page.getByTestId('ProductsTab')).toHaveAttribute('aria-selected', 'true');
  await page.getByTestId('Header/Back').last().click();
  // Back closes the list but stays in the same tab: a screen lay beneath it although the app was
  // entered through the link.
  await expect(page.getByTestId('ProductsTab')).toHaveAttribute('aria-selected', 'true');
  await expect(page).not.toHaveURL(/\/telefoane\/cpl/);
});

test('maintenance covers the shop until a retry succeeds, then the app starts at its first screen', async ({
  page,
  shop,
}) => {
  await openApp(page, '/favorite');
  shop.controls.switchOn(gateway('maintenance', 444, {message: 'Revenim imediat', is_campaign: 0}));
  // The shop was open when the app started. Returning to the foreground is what lets the app find
  // out about the refusal.
  await returnToForeground(page);
  await expect(page.getByText('Revenim imediat')).toBeVisible();

  // The refusal has to end before the retry, or the notice would simply stay.
  shop.controls.reset();
  await page.getByText('Reincearca').click();
  // The app was on the favourites before, so the selected home tab shows that it has started over
  // instead of continuing.
  await expect(page.getByTestId('HomeTab')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Revenim imediat')).toBeHidden();
});

test('a shop that was closed at the start opens with its offers and the cart’s number', async ({
  page,
  shop,
}) => {
  // The cart is filled directly in the world, without the page; its token is then the only link
  // between the browser and that cart.
  const cart = shop.world.carts.open(undefined, undefined);
  addItem(cart, {sku: KNOWN_PRODUCTS.everything, seller_id: 1, quantity: 2}, shop.world);
  // Runs before the app's own scripts, so the token is there when they start. It is passed as an
  // argument because the function is executed in the browser and can't see the test's variables.
  await page.addInitScript(token => localStorage.setItem('velmarStorage.cartToken', token), cart.token);
  shop.controls.switchOn(gateway('maintenance', 444, {message: 'Revenim imediat'}));
  // The notice comes with the first refusal; the requests that are repeated later are still to be refused.
  const refusals = ['products-count', 'catalog/offers'].map(path =>
    page.waitForResponse(response => response.url().includes(path)),
  );
  await page.goto('/');
  // Both the offers and the product count must have been refused before the shop opens. Otherwise
  // one of them might have loaded normally and the test would prove nothing about asking again.
  await Promise.all(refusals);
  await expect(page.getByText('Revenim imediat')).toBeVisible();
  shop.controls.reset();
  await page.getByText('Reincearca').click();
  await expect(page.getByText('Promotii', {exact: true})).toBeAttached();
  // The number equals the quantity added to the cart above.
  await expect(page.getByTestId('BasketTab')).toContainText('2');
});

test('a blocked device sees why, and the app starts again once it is let in', async ({page, shop}) => {
  shop.controls.switchOn(gateway('block', 403, {'reference error': '18.2f3a', 'client IP': '10.0.0.7'}));
  await page.goto('/');
  await expect(page.getByText('18.2f3a')).toBeVisible();
  await expect(page.getByText('10.0.0.7')).toBeVisible();
  shop.controls.reset();
  await page.getByText('Reincearca').click();
  await expect(page.getByTestId('HomeTab')).toBeVisible();
});

test('an ended session signs the customer out and leaves the shop open', async ({page}) => {
  // Puts a token that the shop doesn't accept in place before the app starts. The script runs at
  // each load, so a sign-out that reloaded the page would find the token there again.
  await page.addInitScript(() => localStorage.setItem('userToken', 'no-longer-valid'));
  await openApp(page);
  // The token goes only after the shop has refused it, at a moment the test can't see, so the
  // storage is read repeatedly.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('userToken'))).toBeNull();
  await expect(page.getByTestId('HomeTab')).toBeVisible();
});

test('a lost connection is announced, and its return too', async ({page, context}) => {
  await openApp(page);
  await context.setOffline(true);
  await expect(page.getByText('Lipsa conexiune internet')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('Conexiune restabilita')).toBeVisible();
});

test('an app that starts without a connection waits for it', async ({page}) => {
  await page.addInitScript(() => {
    let isOnline = false;
    // Changes only what the browser reports. Really going offline would keep the page itself from
    // loading. The getter reads the variable each time, so the later change is seen at once.
    Object.defineProperty(Navigator.prototype, 'onLine', {get: () => isOnline});
    Object.assign(window, {
      connect: () => {
        // The state changes before the event is sent, because a listener that reads onLine must
        // already find it true.
        isOnline = true;
        window.dispatchEvent(new Event('online'));
      },
    });
  });
  await page.goto('/');
  await expect(page.getByText('Lipsa conexiune internet!')).toBeVisible();
  await page.evaluate(() => (window as unknown as {connect: () => void}).connect());
  await page.getByText('Reincearca').click();
  await expect(page.getByText('Lipsa conexiune internet!')).toBeHidden();
  await expect(page.getByTestId('HomeTab')).toBeVisible();
});
