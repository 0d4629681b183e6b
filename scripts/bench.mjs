// Measures the app beside a bare shop of the same libraries, both in one run: `npm run bench`.
import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {gzipSync} from 'node:zlib';

import {installPackages} from './lib/install.mjs';

installPackages();

const {chromium} = await import('@playwright/test');
const {fling, openDevice, untilDrawn, workOf} = await import('../tests/bench/shopper.mjs');
const {browserBuildFolder, buildForBrowser} = await import('./lib/buildForBrowser.mjs');
const {provideChromium} = await import('./lib/chromium.mjs');
const {startShop} = await import('./lib/startShop.mjs');

const VISITS = 9;
const FLINGS = 3;
const SLOW_FRAME = 50; // ms
/** A shopper looks at a screen before the next tap or swipe. */
const LOOK = 1500; // ms
const BETWEEN_SWIPES = 350; // ms

/** What a shopper meets on either side. A start counts once all of `firstSight` is there to be pressed. */
const SIDES = {
  app: {
    firstSight: [
      {selector: '[data-testid="Banner/1"]'},
      {selector: '[data-testid="HomePage"]', text: 'Telefoane și tablete'},
    ],
    wayToCategory: ['Telefoane și tablete'],
    category: 'Telefoane mobile',
    product: {selector: '[data-testid="ProductsListing/Title"]'},
    productPage: [
      {selector: '[data-testid="Product/Image"] img'},
      {selector: '[data-testid="Product/Name"]'},
      {selector: '[data-testid="Product/Price"]'},
    ],
    longShelf: {path: '/raftul-lung/cpl/', product: '[data-testid="ProductsListing/Title"]'},
    campaign: {path: '/promo/raftul-lung', product: '[data-testid="Campaign/List"] img'},
  },
  bare: {
    firstSight: [{selector: '[data-testid="Bare/Category"]'}],
    wayToCategory: [],
    category: 'Telefoane și tablete',
    product: {selector: '[data-testid="Bare/Product"]'},
    productPage: [
      {selector: '[data-testid="Bare/ProductPicture"] img'},
      {selector: '[data-testid="Bare/ProductName"]'},
      {selector: '[data-testid="Bare/ProductPrice"]'},
    ],
    longShelf: {path: '/raftul-lung', product: '[data-testid="Bare/Product"]'},
    campaign: {path: '/raftul-lung?count=500', product: '[data-testid="Bare/Product"]'},
  },
};
const names = Object.keys(SIDES);

const pageOf = name => (name === 'app' ? undefined : name);

/** Compressed kilobytes of the code that a browser reads before the first screen: no clock is involved. */
function codeOfStart(name) {
  const folder = browserBuildFolder('velmar', pageOf(name));
  const scripts = readFileSync(join(folder, 'index.html'), 'utf8').matchAll(/<script src="([^"]+)"/g);
  return (
    [...scripts].reduce((sum, [, path]) => sum + gzipSync(readFileSync(join(folder, path))).length, 0) / 1000
  );
}

async function buildAndOpen(name) {
  const page = pageOf(name);
  const {succeeded, output} = await buildForBrowser('velmar', page);
  if (!succeeded) {
    console.error(output);
    process.exit(1);
  }
  return startShop(browserBuildFolder('velmar', page));
}

/** Opens the shop, then a category and a product of it: the time of each, and the work behind it. */
async function visit(browser, address, {firstSight, wayToCategory, category, product, productPage}) {
  const device = await openDevice(browser);
  const {page} = device;
  await page.goto(address, {waitUntil: 'commit'});
  const start = await untilDrawn(device, firstSight, {mustBePressable: true});
  const startWork = await workOf(device);
  await page.waitForTimeout(LOOK);

  for (const text of wayToCategory) {
    await page.getByText(text, {exact: true}).filter({visible: true}).first().tap();
    await page.waitForTimeout(LOOK);
  }
  const tile = page.getByText(category, {exact: true}).filter({visible: true}).first();
  await tile.waitFor();
  const [tap, tapWork] = await timeOfTap(device, tile, [product]);
  await page.waitForTimeout(LOOK);
  const card = page.locator(product.selector).filter({visible: true}).first();
  const [open, openWork] = await timeOfTap(device, card, productPage);
  await device.close();
  return {start, startWork, tap, tapWork, open, openWork};
}

/** From the tap until what it leads to stands on the screen. */
async function timeOfTap(device, target, sought) {
  const workBefore = await workOf(device);
  // Looking begins before the tap: the page may be too busy after it to be asked.
  const drawn = untilDrawn(device, sought);
  await target.tap();
  const drawnAt = await drawn;
  const time = drawnAt - (await device.page.evaluate(() => globalThis.tappedAt));
  return [time, (await workOf(device)) - workBefore];
}

/** Flings a long list of products from its first to its last. */
async function flingThrough(browser, address, {path, product}) {
  const device = await openDevice(browser);
  const {page} = device;
  await page.goto(address + path);
  await untilDrawn(device, [{selector: product}]);
  await page.waitForTimeout(LOOK);
  await page.evaluate(selector => {
    let list = document.querySelector(selector);
    while (list.scrollHeight <= list.clientHeight || getComputedStyle(list).overflowY === 'visible') {
      list = list.parentElement;
    }
    globalThis.isAtEnd = () => list.scrollTop + list.clientHeight > list.scrollHeight - 100;
    globalThis.frames_ = [];
    let last = performance.now();
    const tick = now => {
      globalThis.frames_.push(now - last);
      last = now;
      requestAnimationFrame(tick);
    };
    requestAnimationFrame(tick);
  }, product);

  const workBefore = await workOf(device);
  // At the end for several swipes: no further page has come.
  for (let atEnd = 0; atEnd < 5;) {
    await fling(device);
    await page.waitForTimeout(BETWEEN_SWIPES);
    atEnd = (await page.evaluate(() => globalThis.isAtEnd())) ? atEnd + 1 : 0;
  }
  const flingWork = (await workOf(device)) - workBefore;
  const frames = await page.evaluate(() => globalThis.frames_);
  await device.close();
  const slow = frames.filter(frame => frame > SLOW_FRAME).length;
  return {flingWork, longest: Math.max(...frames), slow, frames: frames.length};
}

/** Both sides in turn, so that whatever else keeps the machine busy meets both alike. */
async function inTurn(times, measure) {
  const results = Object.fromEntries(names.map(name => [name, []]));
  for (let time = 0; time < times; time++) {
    for (const name of names) {
      results[name].push(await measure(name));
    }
  }
  return results;
}

const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

function printFigures(title, [ours, theirs], unit) {
  const figure = value => `${value.toFixed(0).padStart(8)} ${unit}`;
  console.log(
    `${title.padEnd(52)}${figure(ours)}${figure(theirs)}${(ours / theirs).toFixed(1).padStart(8)} ×`,
  );
}

const printRow = (title, results, key) =>
  printFigures(
    title,
    names.map(name => median(results[name].map(result => result[key]))),
    'ms',
  );

const shops = {};
for (const name of names) {
  shops[name] = await buildAndOpen(name);
}
const browser = await chromium.launch({executablePath: await provideChromium()});
try {
  const visits = await inTurn(VISITS, name => visit(browser, shops[name].address, SIDES[name]));
  const flingsThrough = list =>
    inTurn(FLINGS, name => flingThrough(browser, shops[name].address, SIDES[name][list]));
  const flings = await flingsThrough('longShelf');
  const campaignFlings = await flingsThrough('campaign');

  console.log(`${''.padEnd(52)}${'app'.padStart(11)}${'bare'.padStart(11)}${'ratio'.padStart(10)}`);
  printFigures('code before the first screen, compressed', names.map(codeOfStart), 'KB');
  printRow('from opening to the first usable screen', visits, 'start');
  printRow('  work of the main thread', visits, 'startWork');
  printRow('from a tap on a category to its products', visits, 'tap');
  printRow('  work of the main thread', visits, 'tapWork');
  printRow('from a tap on a product to its picture and price', visits, 'open');
  printRow('  work of the main thread', visits, 'openWork');
  printRow('longest frame while 1,000 products fly by', flings, 'longest');
  printRow('  work of the main thread', flings, 'flingWork');
  printRow("longest frame while a campaign's 500 products fly by", campaignFlings, 'longest');
  printRow('  work of the main thread', campaignFlings, 'flingWork');
  for (const name of names) {
    const counts = flings[name].map(({slow, frames}) => `${slow} of ${frames}`).join(', ');
    console.log(`frames over ${SLOW_FRAME} ms, ${name}: ${counts}`);
  }
} finally {
  await browser.close();
  Object.values(shops).forEach(shop => shop.stop());
}
