import {Accounts} from '../accounts';
import {CartBook} from '../carts/CartBook';
import {VoucherBook} from '../carts/vouchers';
import {AfterSalesBook} from '../orders/AfterSalesBook';
import {OrderBook} from '../orders/OrderBook';
import type {World} from '../World';
import {knownPeople} from './people';

type ShopWithoutPeople = Omit<World, 'accounts' | 'carts' | 'vouchers' | 'orders' | 'afterSales'>;

/** Lets the people in: their accounts, carts, vouchers and all that they have bought before. */
export function settlePeople(shop: ShopWithoutPeople): World {
  const world: World = {
    ...shop,
    accounts: new Accounts(shop.now),
    carts: new CartBook(),
    vouchers: new VoucherBook(shop.now),
    orders: new OrderBook(shop.now),
    afterSales: new AfterSalesBook(),
  };
  knownPeople(shop.now()).forEach(account => world.accounts.add(account));
  return world;
}
