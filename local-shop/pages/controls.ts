/*
 * Defines the controls with which a person disturbs the local shop or moves its data on. The
 * helpers first turn the loosely typed settings of a request into texts, numbers, places or known
 * products and refuse unusable ones with 400, before the World is touched. Some controls then
 * register a named disturbance, which `off` can find only by building the same name again; others
 * write straight into the catalogue, campaigns, orders or requests that the World shares.
 */
import type {FeatureFlags} from '../../src/models/content';
import {refuse} from '../core/refusals';
import {featureFlagNames} from '../world/content/websiteSettings';
import type {CartNotice} from '../world/controls';
import {toBani} from '../world/money';
import {CLAIM_STATES} from '../world/orders/AfterSalesBook';
import {makePdf} from '../world/orders/pdf';
import {isOrderState, ORDER_LABELS} from '../world/orders/StoredOrder';
import {campaignSlugs} from '../world/promotions/Campaigns';
import type {World} from '../world/World';

/**
 * The panel sends strings, while other callers may send JSON numbers, booleans or objects, so
 * values are converted before use.
 */
type Settings = Record<string, unknown>;

/**
 * The keys of `settings` are the field names in the panel and also the keys that `on` and `off`
 * read from the request, so both sides must be renamed together.
 */
interface Control {
  /** What it does, for people. */
  title: string;
  /** Settings it takes, with what they mean. */
  settings?: Record<string, string>;
  /**
   * Its result is ignored; it reports unusable settings by throwing a refusal.
   */
  on(world: World, settings: Settings): void;
  /** Absent: happens once, there is nothing to take away. */
  off?(world: World, settings: Settings): void;
}

/**
 * Only undefined and null fall back. An empty string stays empty, so `message: ''` gives no
 * default text, and 0 becomes '0'.
 */
const text = (settings: Settings, key: string, fallback = '') =>
  settings[key] === undefined || settings[key] === null ? fallback : String(settings[key]);

/**
 * Settings may arrive as strings, so '2.5' gives 2.5, while 'abc', '-1' and infinite values are
 * refused.
 */
function number(settings: Settings, key: string, fallback: number): number {
  // An empty string must be caught here, because `Number('')` is 0 and would hide the fallback.
  const value = settings[key] === undefined || settings[key] === '' ? fallback : Number(settings[key]);
  if (!Number.isFinite(value) || value < 0) {
    throw refuse(400, `"${key}" must be a number of 0 or more.`);
  }
  return value;
}

/** The end of a break, as the gateway writes it: always in Romanian winter time. */
const inMinutes = (world: World, minutes: number) =>
  new Date(world.now().getTime() + (minutes + 120) * 60_000).toISOString().slice(0, 19).replace('T', ' ');

/** Every request is refused like this until it is switched off. */
function refusal(
  title: string,
  name: string,
  status: number,
  body: (world: World, settings: Settings) => object,
  settings?: Control['settings'],
): Control {
  // The empty `path` names no part of an address, which is how the refusal covers them all.
  return {
    title,
    settings,
    // The body is built once, at the moment of switching on, so `ends_at` stays put while the
    // clock moves towards it. With the shop's clock at 10:00:00 UTC and 10 minutes asked for, it
    // reads 12:10:00.
    on: (world, given) =>
      world.controls.switchOn({name, path: '', effect: {refuseWith: status, body: body(world, given)}}),
    off: world => world.controls.switchOff(name),
  };
}

/**
 * The type does not exist at run time, so this list is what a requested place is checked against.
 */
const NOTICE_PLACES: CartNotice['place'][] = ['cart', 'line', 'service'];

/**
 * Serves twice: as the default message of a level, and through its keys as the list of levels that
 * exist. The type demands a text for each level, so the two cannot drift apart.
 */
const NOTICE_TEXTS: Record<CartNotice['level'], string> = {
  1: 'Prețul s-a modificat de la ultima vizită.',
  2: 'Ai primit transport gratuit.',
  3: 'Momentan nu poate fi comandat.',
  4: 'Stoc limitat: comandă cât mai repede.',
};

/**
 * The number is looked up as a key: 2 finds '2', while 0, 5 and 2.5 find nothing.
 */
const isLevel = (level: number): level is CartNotice['level'] => level in NOTICE_TEXTS;

/**
 * Gives undefined when no place is named and leaves its meaning to the caller: switching on takes
 * 'cart', switching off takes any place. An unknown place is refused, so a typing error cannot
 * pass for "any place".
 */
function noticePlace(settings: Settings): CartNotice['place'] | undefined {
  const wanted = text(settings, 'place');
  const place = NOTICE_PLACES.find(known => known === wanted);
  if (wanted && !place) {
    throw refuse(400, `"place" must be one of: ${NOTICE_PLACES.join(', ')}.`);
  }
  return place;
}

/** Takes "sold out" away; from everything that was switched to it, unless products are named. */
function bringBack({catalogue, controls: {soldOut}}: World, skus = [...soldOut]) {
  // The default list is a copy, so deleting from the set does not disturb the loop. It holds just
  // what the control itself switched to sold out. A product named explicitly is brought back even
  // if it was sold out for another reason.
  for (const sku of skus) {
    soldOut.delete(sku);
    catalogue.setSoldOut(sku, false);
  }
}

/**
 * Returns the sku as it was asked for, not the `sku` of the article found; the price control
 * compares the two.
 */
function knownSku({catalogue}: World, settings: Settings): string {
  const sku = text(settings, 'sku');
  if (!catalogue.article(sku)) {
    throw refuse(400, `There is no product "${sku}".`);
  }
  return sku;
}

/**
 * The key is the `{name}` in the address, and the panel shows the entries in this order. For those
 * made by `refusal` the key is repeated as the name of the disturbance.
 */
export const controls: Record<string, Control> = {
  maintenance: refusal(
    'Maintenance',
    'maintenance',
    444,
    (world, settings) => ({
      message: text(settings, 'message'),
      ends_at: settings.minutes === undefined ? undefined : inMinutes(world, number(settings, 'minutes', 10)),
    }),
    {message: 'text', minutes: 'until it ends'},
  ),
  'campaign-wait': refusal(
    'Wait before a campaign',
    'campaign-wait',
    444,
    (world, settings) => ({
      message: text(settings, 'message', 'Campania începe în curând. Mai ai puțină răbdare!'),
      ends_at: inMinutes(world, number(settings, 'minutes', 10)),
      is_campaign: 1,
      theme: 'blackfriday',
    }),
    {message: 'text', minutes: 'until it begins'},
  ),
  'forced-update': refusal('Forced update', 'forced-update', 444, () => ({
    message: 'Te rugăm să actualizezi aplicația pentru a continua.',
  })),
  block: refusal('Block at the edge', 'block', 403, () => ({
    'reference error': '18.5c2f1702.1767225600.2e4a91',
    'client IP': '203.0.113.17',
  })),
  'ended-session': {title: 'End every session', on: ({sessions}) => sessions.endAll()},
  'changed-cart': {
    title: 'The cart changed, told at checkout',
    settings: {message: 'text'},
    // `switchOn` and `switchOff` are taken out of their object here and below, so they must work
    // without `this`.
    on: ({controls: {switchOn}}, settings) => {
      const body = {
        statusCode: 442,
        message: text(settings, 'message', 'Prețul unui produs din coș s-a modificat.'),
      };
      // One disturbance is registered for each path, numbered by its position: 'changed-cart 0' to
      // 'changed-cart 2'. They are limited to POST, so reading from these addresses is not refused
      // by them.
      for (const [index, path] of [
        'checkout/cart/address',
        'checkout/cart/paymentMethod',
        'checkout/order',
      ].entries()) {
        switchOn({name: `changed-cart ${index}`, method: 'POST', path, effect: {refuseWith: 442, body}});
      }
    },
    // Repeats the numbers given above; another path in that list needs its index here too, or it
    // would stay switched on.
    off: ({controls: {switchOff}}) => [0, 1, 2].forEach(index => switchOff(`changed-cart ${index}`)),
  },
  'sold-out': {
    title: 'Sold-out product',
    settings: {sku: 'of the product'},
    on: (world, settings) => {
      const sku = knownSku(world, settings);
      // A product that is sold out already is not recorded, so switching off without a sku does
      // not bring it back by mistake.
      if (!world.catalogue.soldOut.has(sku)) {
        world.controls.soldOut.add(sku);
        world.catalogue.setSoldOut(sku, true);
      }
    },
    // Passing undefined selects the default of `bringBack`, which is everything this control
    // switched.
    off: (world, settings) => bringBack(world, settings.sku ? [text(settings, 'sku')] : undefined),
  },
  price: {
    title: 'Changed price',
    settings: {sku: 'of the product', price: 'in lei'},
    on: (world, settings) => {
      const sku = knownSku(world, settings);
      const price = toBani(number(settings, 'price', 0));
      const article = world.catalogue.article(sku);
      // A missing price falls back to 0 and is refused here too. Comparing the skus turns away an
      // article that was found under a sku other than its own.
      if (price === 0 || article?.sku !== sku || article.offers.length === 0) {
        throw refuse(400, 'The new price must be above 0, of a product that has offers and is not resealed.');
      }
      world.catalogue.setPrice(sku, price);
    },
    // `setPrice` without a price takes the change back, for the named product or for all repriced
    // ones.
    off: ({catalogue}, settings) =>
      (settings.sku ? [text(settings, 'sku')] : catalogue.repriced).forEach(sku => catalogue.setPrice(sku)),
  },
  'cart-notice': {
    title: 'Notice in every cart',
    settings: {
      place: NOTICE_PLACES.join(', '),
      level: '1 information, 2 success, 3 error, 4 warning',
      message: 'text',
      sku: 'of one product or service; empty = all',
    },
    on: ({controls: {cartNotices}}, settings) => {
      const level = number(settings, 'level', 1);
      if (!isLevel(level)) {
        throw refuse(400, '"level" must be 1, 2, 3 or 4.');
      }
      // Notices add up: switching on twice leaves two of them. An empty sku is stored as
      // undefined, which stands for all products.
      cartNotices.push({
        place: noticePlace(settings) ?? 'cart',
        sku: text(settings, 'sku') || undefined,
        level,
        message: text(settings, 'message', NOTICE_TEXTS[level]),
      });
    },
    off: ({controls: shop}, settings) => {
      const place = noticePlace(settings);
      const sku = text(settings, 'sku');
      // A notice goes only if it matches everything that was named. With place 'line' and sku 'A',
      // a 'line' notice for 'B' stays; with neither named, the condition fails for each notice and
      // the list is emptied. A new array is assigned, so `shop` must be kept whole and not taken
      // apart in the parameters.
      shop.cartNotices = shop.cartNotices.filter(
        notice => (place && notice.place !== place) || (sku && notice.sku !== sku),
      );
    },
  },
  slow: {
    title: 'Slow answers',
    settings: {milliseconds: 'of delay', path: 'part of the address', times: 'how often'},
    // The path is part of the name, so delays on different paths are told apart, and switching off
    // needs the same path again. Without `times` no count is set.
    on: ({controls: {switchOn}}, settings) =>
      switchOn({
        name: `slow ${text(settings, 'path')}`,
        path: text(settings, 'path'),
        times: settings.times ? number(settings, 'times', 1) : undefined,
        effect: {delayMilliseconds: number(settings, 'milliseconds', 2000)},
      }),
    off: ({controls: {switchOff}}, settings) => switchOff(`slow ${text(settings, 'path')}`),
  },
  'lost-connection': {
    title: 'Lost connection',
    settings: {path: 'part of the address', times: 'how often', after: '1 = only the answers are lost'},
    // `after` is judged by being truthy, so the panel's '1' and a JSON `true` both choose
    // `loseAnswer`.
    on: ({controls: {switchOn}}, settings) =>
      switchOn({
        name: `lost-connection ${text(settings, 'path')}`,
        path: text(settings, 'path'),
        times: settings.times ? number(settings, 'times', 1) : undefined,
        effect: settings.after ? {loseAnswer: true} : {loseConnection: true},
      }),
    off: ({controls: {switchOff}}, settings) => switchOff(`lost-connection ${text(settings, 'path')}`),
  },
  fail: {
    title: 'Refuse the next requests',
    settings: {
      path: 'part of the address',
      method: 'GET, POST…',
      times: 'how often',
      status: 'HTTP status',
      message: 'text',
    },
    // Unlike the two controls above, this one counts by default: without `times` it is registered
    // for a single request.
    on: ({controls: {switchOn}}, settings) => {
      // Used for the refusal and again inside its body, so that both tell the same status.
      const status = number(settings, 'status', 400);
      switchOn({
        name: `fail ${text(settings, 'path')}`,
        path: text(settings, 'path'),
        method: text(settings, 'method').toUpperCase() || undefined,
        times: number(settings, 'times', 1),
        effect: {
          refuseWith: status,
          body: {
            statusCode: status,
            message: text(settings, 'message', 'Ceva nu a mers. Te rugăm să încerci din nou.'),
          },
        },
      });
    },
    off: ({controls: {switchOff}}, settings) => switchOff(`fail ${text(settings, 'path')}`),
  },
  flag: {
    title: 'Remote feature flag',
    settings: {name: featureFlagNames.join(', ')},
    on: (world, settings) => setFlag(world, settings, true),
    off: (world, settings) => setFlag(world, settings, false),
  },
  setting: {
    title: 'Another website setting',
    settings: {code: 'contactConfig, buyback…', value: 'text, or JSON; empty = the setting is missing'},
    on: ({controls: {websiteSettings}}, settings) => {
      // A missing value becomes null, which is also what the panel's empty field leads to, since
      // it is not sent. Strings are stored as they are and anything else as JSON text, so `{"a":
      // 1}` becomes '{"a":1}'.
      const {value = null} = settings;
      websiteSettings[text(settings, 'code')] =
        value === null || typeof value === 'string' ? value : JSON.stringify(value);
    },
    // Deletes the entry, which is not the same as storing null: null keeps an entry that says the
    // setting is missing.
    off: ({controls: {websiteSettings}}, settings) => delete websiteSettings[text(settings, 'code')],
  },
  'short-pages': {
    title: 'Short pages of long lists',
    settings: {size: 'entries on a page'},
    // Keeps the size a whole number of at least 1: '2.7' gives 2, and '0' gives 1, because a page
    // without entries would never get through a list.
    on: ({controls: shop}, settings) =>
      (shop.pageSize = Math.max(1, Math.floor(number(settings, 'size', 2)))),
    off: ({controls: shop}) => (shop.pageSize = undefined),
  },
  order: {
    title: 'State of an order',
    settings: {
      number: 'of the order; empty = the latest',
      state: Object.keys(ORDER_LABELS).join(', '),
      seller: 'id; empty = all sellers of the order',
    },
    on: ({orders}, settings) => {
      const stored = settings.number ? orders.find(text(settings, 'number')) : orders.latest;
      const state = text(settings, 'state', 'completed');
      const seller = settings.seller ? number(settings, 'seller', 0) : undefined;
      // Without a named seller each suborder is compared with its own `seller_id`, so one suborder
      // is enough to pass. With seller 7, one of them must belong to 7. An order that was not
      // found gives undefined and is refused below.
      const isPartOfIt = stored?.order.suborders.some(({seller_id}) => seller_id === (seller ?? seller_id));
      if (!stored || !isPartOfIt || !isOrderState(state)) {
        throw refuse(400, 'There is no such order, seller or state.');
      }
      orders.moveOn(stored, state, seller);
    },
  },
  request: {
    title: 'State of a return, repair or claim',
    settings: {
      id: 'of the request; empty = the latest',
      state: `text; of a claim ${CLAIM_STATES.join(', ')}`,
      label: '1 = the repair has a transport label',
    },
    on: ({afterSales}, settings) => {
      const request = afterSales.findRequest(text(settings, 'id'));
      const state = text(settings, 'state');
      // A claim accepts just the listed states, compared as text because settings are read as
      // text. A return or repair accepts any text that is not empty.
      if (
        !request ||
        !state ||
        (request.kind === 'claim' && !CLAIM_STATES.some(known => `${known}` === state))
      ) {
        throw refuse(400, 'There is no such request or state.');
      }
      afterSales.moveOn(request, state);
      // A label asked for on anything but a repair is ignored without a refusal; the state has
      // been moved on by then.
      if (settings.label && request.kind === 'repair') {
        request.record.awb_label = makePdf([
          `ETICHETA TRANSPORT ${request.record.id}`,
          request.record.title ?? '',
        ]);
      }
    },
  },
  'black-friday': {
    title: 'Black Friday: the campaign’s label on products',
    on: ({catalogue}) => (catalogue.isBlackFriday = true),
    off: ({catalogue}) => (catalogue.isBlackFriday = false),
  },
  campaign: {
    title: 'Current campaign',
    settings: {slug: campaignSlugs.join(', '), takeover: 'true = opens by itself'},
    // Both settings are written each time, so choosing another campaign without `takeover` also
    // ends an earlier takeover. The string 'true' and a JSON `true` count alike.
    on: ({campaigns}, settings) => {
      campaigns.current = text(settings, 'slug', 'zilele-casei');
      campaigns.takesOver = text(settings, 'takeover') === 'true';
    },
    off: ({campaigns}) => (campaigns.current = undefined),
  },
  notification: {
    title: 'Push notification to everybody; off = nobody ever got one',
    settings: {
      text: 'what it says',
      url: "of the shop, of another site, with the app's own scheme; empty = leads nowhere",
    },
    // Lifts the "nobody ever got one" state first, then puts the newest in front. The id grows
    // with the list: n-201 for an empty one, n-202 for the next. `completed_at` is in whole
    // seconds, hence the division of the milliseconds.
    on: ({controls: shop, now}, settings) => {
      shop.withoutNotifications = false;
      shop.notifications.unshift({
        id: `n-${201 + shop.notifications.length}`,
        name: 'Noutăți',
        contents: {en: text(settings, 'text', 'Tocmai au ajuns în magazin.')},
        completed_at: Math.floor(now().getTime() / 1000),
        url: text(settings, 'url') || undefined,
      });
    },
    // The stored notifications stay in the list, so the next one sent joins them.
    off: ({controls: shop}) => (shop.withoutNotifications = true),
  },
  reset: {
    title: 'Everything as at the start',
    on: world => {
      world.controls.reset();
      world.campaigns.reset();
      bringBack(world);
      world.catalogue.repriced.forEach(sku => world.catalogue.setPrice(sku));
    },
  },
};

/**
 * The name is checked before writing, so no unknown key gets into the shared flags. Switching off
 * stores false and does not remove the entry, which leaves the flag explicitly off.
 */
function setFlag({controls: {flags}}: World, settings: Settings, value: boolean) {
  const name = text(settings, 'name') as keyof FeatureFlags;
  if (!featureFlagNames.includes(name)) {
    throw refuse(400, `There is no flag "${name}".`);
  }
  flags[name] = value;
}
