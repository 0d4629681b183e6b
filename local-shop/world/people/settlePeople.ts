/*
 * Completes the shop with everything that belongs to people. It creates the stores for accounts,
 * sessions, carts, vouchers and orders, registers the known customers, then gives some of them
 * favourites, purchases, an open cart or mailed links. Accounts must be registered before the
 * later steps, which look them up by id.
 */
import {Accounts} from '../accounts/Accounts';
import {Mailbox} from '../accounts/Mailbox';
import {Sessions} from '../accounts/Sessions';
import {SmsCodes} from '../accounts/SmsCodes';
import {CartBook} from '../carts/CartBook';
import {VoucherBook} from '../carts/vouchers';
import {KNOWN_PEOPLE} from '../knownPeople';
import {AfterSalesBook} from '../orders/AfterSalesBook';
import {OrderBook} from '../orders/OrderBook';
import {CardGateway} from '../payments/CardGateway';
import type {World} from '../World';
import {boughtInStores, rememberAfterSales} from './afterSalesHistory';
import {favouritesOf, rememberConsultantOrder, rememberOrders} from './history';
import {knownPeople} from './people';

/**
 * A part added to World must either come from the caller or be listed here and created in
 * settlePeople; otherwise the types don't match.
 */
type ShopWithoutPeople = Omit<
  World,
  | 'accounts'
  | 'sessions'
  | 'smsCodes'
  | 'mailbox'
  | 'carts'
  | 'vouchers'
  | 'orders'
  | 'afterSales'
  | 'cardGateway'
>;

/** Creates the known customers with their accounts, carts, vouchers and past orders. */
export function settlePeople(shop: ShopWithoutPeople): World {
  // The order follows the dependencies: the mailbox needs the accounts, orders need the mailbox
  // and vouchers, and the card gateway needs accounts and orders. The same instances go into the
  // world, so all of them work on shared data.
  const accounts = new Accounts(shop.now);
  const mailbox = new Mailbox(accounts);
  const vouchers = new VoucherBook(shop.now);
  const orders = new OrderBook({...shop, mailbox, vouchers});
  const world: World = {
    ...shop,
    accounts,
    sessions: new Sessions(accounts, shop.now),
    smsCodes: new SmsCodes(shop.now),
    mailbox,
    carts: new CartBook(),
    vouchers,
    orders,
    afterSales: new AfterSalesBook(),
    cardGateway: new CardGateway({accounts, orders}),
  };
  const {carts, catalogue, settings} = world;
  knownPeople(shop.now()).forEach(account => accounts.add(account));

  // The assertion relies on the known people including this id; dropping that customer from the
  // list would make the next line throw.
  const regular = accounts.find(KNOWN_PEOPLE.regular)!;
  regular.favourites = favouritesOf(world);
  rememberOrders(regular, world);
  rememberAfterSales(regular, world);
  rememberConsultantOrder(accounts.find(KNOWN_PEOPLE.consultant)!, world);
  world.afterSales.of(KNOWN_PEOPLE.unconfirmedPhone).storePurchases = boughtInStores([1, 2], world);

  carts.open(KNOWN_PEOPLE.waitingCart, undefined).lines.push({
    id: carts.nextItemId(),
    sku: catalogue.skus[0],
    sellerId: settings.ownSellerId,
    quantity: 1,
    services: [],
  });

  // Links that an e-mail has brought already: one for each use, and one used up.
  const {newcomer: customerId} = KNOWN_PEOPLE;
  mailbox.send({kind: 'email', customerId, email: 'vechi@example.com', used: true}, 'folosit');
  mailbox.send({kind: 'password', customerId}, 'parola-noua');
  mailbox.send({kind: 'deletion', customerId}, 'stergere-cont');
  mailbox.send({kind: 'email', customerId, email: 'mihai.ionescu@example.com'}, 'email-nou');
  return world;
}
