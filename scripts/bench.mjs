// Measures the app beside a bare page of the same libraries, both in one run: `npm run bench`.
import {installPackages} from './lib/install.mjs';

installPackages();

const {chromium} = await import('@playwright/test');
const {browserBuildFolder, buildForBrowser} = await import('./lib/buildForBrowser.mjs');
const {provideChromium} = await import('./lib/chromium.mjs');
const {startShop} = await import('./lib/startShop.mjs');

const RUNS = 7;
const SLOW_FRAME = 50; // ms
const FLING_STEPS = 120;
const LONG_LISTING = '/raftul-lung/cpl/';

const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

async function buildOrStop(page) {
  const {succeeded, output} = await buildForBrowser('velmar', page);
  if (!succeeded) {
    console.error(output);
    process.exit(1);
  }
}

/** A device on which the app was opened before. */
async function openPage(browser) {
  const context = await browser.newContext({
    viewport: {width: 390, height: 844},
    hasTouch: true,
    locale: 'ro-RO',
  });
  await context.addInitScript(() => {
    localStorage.setItem('welcome-presented', 'true');
    localStorage.setItem('consents', '[]');
  });
  return context.newPage();
}

/** Milliseconds from asking for the page, or from a tap, until the element is drawn. */
async function timeUntil(page, act, selector) {
  const startedAt = performance.now();
  await act();
  await page.locator(selector).first().waitFor();
  await page.evaluate(
    () => new Promise(resolve => requestAnimationFrame(() => requestAnimationFrame(resolve))),
  );
  return performance.now() - startedAt;
}

async function measureTimes(browser, address, {ready, tap, filled}) {
  const starts = [];
  const taps = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await openPage(browser);
    starts.push(await timeUntil(page, () => page.goto(address), ready));
    await tap.prepare?.(page);
    taps.push(await timeUntil(page, () => page.locator(tap.target).first().click(), filled));
    await page.context().close();
  }
  return {start: median(starts), tap: median(taps)};
}

/** Flings the list and returns the longest frames. */
async function measureFling(browser, address, open, product) {
  const page = await openPage(browser);
  await page.goto(address);
  await open?.(page);
  await page.locator(product).first().waitFor();
  await page.waitForTimeout(1000);
  await page.evaluate(() => {
    globalThis.frames_ = [];
    let last = performance.now();
    const tick = now => {
      globalThis.frames_.push(now - last);
      last = now;
      requestAnimationFrame(tick);
    };
    requestAnimationFrame(tick);
  });
  await page.mouse.move(195, 500);
  for (let step = 0; step < FLING_STEPS; step++) {
    await page.mouse.wheel(0, 900);
    await page.waitForTimeout(16);
  }
  const frames = await page.evaluate(() => globalThis.frames_);
  await page.context().close();
  return {
    slow: frames.filter(frame => frame > SLOW_FRAME).length,
    longest: Math.max(...frames),
    all: frames.length,
  };
}

await buildOrStop();
await buildOrStop('bare');
const executablePath = provideChromium();
const shops = await Promise.all([
  startShop(browserBuildFolder('velmar')),
  startShop(browserBuildFolder('velmar', 'bare')),
]);
const browser = await chromium.launch({executablePath});
const [app, bare] = shops.map(shop => shop.address);
try {
  const bareTimes = await measureTimes(browser, bare, {
    ready: '[data-testid="Bare/Open"]',
    tap: {target: '[data-testid="Bare/Open"]'},
    filled: '[data-testid="Bare/Product"]',
  });
  const appTimes = await measureTimes(browser, app, {
    ready: '[data-testid="HomePage"]',
    tap: {
      target: '[data-testid="Telefoane mobile"]',
      prepare: page => page.goto(`${app}/telefoane-tablete/cpl/`),
    },
    filled: '[data-testid="ProductsListing/Title"]',
  });
  const bareFling = await measureFling(
    browser,
    bare,
    page => page.getByTestId('Bare/Open').click(),
    '[data-testid="Bare/Product"]',
  );
  const appFling = await measureFling(
    browser,
    app + LONG_LISTING,
    undefined,
    '[data-testid="ProductsListing/Title"]',
  );

  const row = (title, ours, theirs) =>
    console.log(
      `${title.padEnd(44)}${ours.toFixed(0).padStart(8)} ms${theirs.toFixed(0).padStart(8)} ms${(ours / theirs).toFixed(1).padStart(8)} ×`,
    );
  console.log(`${''.padEnd(44)}${'app'.padStart(11)}${'bare'.padStart(11)}${'ratio'.padStart(10)}`);
  row('from opening to the first usable screen', appTimes.start, bareTimes.start);
  row('from a tap on a category to the listing', appTimes.tap, bareTimes.tap);
  row('longest frame while 1,000 products fly by', appFling.longest, bareFling.longest);
  console.log(
    `frames over ${SLOW_FRAME} ms: app ${appFling.slow} of ${appFling.all}, bare ${bareFling.slow} of ${bareFling.all}`,
  );
} finally {
  await browser.close();
  shops.forEach(shop => shop.stop());
}
