/*
 * Gives an account a past beyond its orders. Returns, repairs and price claims are derived from
 * lines the customer has bought, so the orders must be recorded before rememberAfterSales runs;
 * store purchases and reservations are drawn from the catalogue instead. Ids come from the one
 * counter of the after-sales book, and dates are counted back from the world's clock.
 */
import type {Account} from '../accounts/Accounts';
import {sum, toBani, toLei} from '../money';
import {CLAIM_STATES, type AfterSales} from '../orders/AfterSalesBook';
import {boughtWithin, shownDate, type Bought} from '../orders/bought';
import {makePdf} from '../orders/pdf';
import type {World} from '../World';

const DAY = 86_400_000;

/** The regular customer's returns, repairs, price claims and purchases in stores. */
export function rememberAfterSales(account: Account, world: World) {
  const shopper = world.afterSales.of(account.customer.id);
  const daysAgo = (days: number) => new Date(world.now().getTime() - days * DAY);
  const bought = boughtWithin(720, account.customer.id, world);
  const older = bought.filter(({order}) => Date.parse(order.order.created_at) < daysAgo(60).getTime());
  // A line with more than one piece can be returned in part, as sentBack sends back a single
  // piece.
  const partlyReturned = bought.find(({item}) => item.qty_ordered > 1);

  // The ages run 4, 70, 100, 130 days and so on, with the partial return in front if there is one.
  shopper.returns = [
    ...(partlyReturned ? [{purchase: partlyReturned, days: 4, status: 'Curierul a ridicat coletul'}] : []),
    ...older.map((purchase, index) => ({purchase, days: 70 + index * 30, status: 'Banii au fost returnati'})),
  ].map(({purchase, days, status}) => sentBack(purchase, daysAgo(days), status, account, world));
  // Picks the second to fourth returns and changes them in place in the shopper's list. At least
  // four returns are needed, or a name here is undefined and the lines below throw.
  const [, withoutPicture, withoutContact, openBox] = shopper.returns;
  delete withoutPicture.image;
  delete withoutContact.contact;
  const resealed_code = 'R04417';
  Object.assign(openBox, {sku: `${openBox.sku}-${resealed_code}`, additional_data: {resealed_code}});

  shopper.repairs = older.slice(0, 11).map((purchase, index) => repaired(purchase, index, account, world));

  // Claims lie 25 days apart, from 10 to 160 days ago if there are seven, and the remainder makes
  // the states start again once they are used up.
  shopper.claims = older.slice(0, 7).map(({order, item}, index) => ({
    id: world.afterSales.nextId(),
    increment_id: order.order.increment_id,
    created_at: daysAgo(10 + index * 25).toISOString(),
    selling_price: item.price,
    image_url: item.additional_data.image_url ?? '',
    product_name: item.product_name,
    sku: item.product_sku,
    status: CLAIM_STATES[index % CLAIM_STATES.length],
  }));

  shopper.storePurchases = boughtInStores([1, 3, 1, 1, 1, 1, 1], world);
  const reservations = reserved(world);
  // The back office lists a changed reservation twice.
  shopper.reservations = [...reservations, reservations[1]];
}

function sentBack(
  {order, item}: Bought,
  on: Date,
  status: string,
  {customer, addresses: [home]}: Account,
  {afterSales}: World,
): AfterSales['returns'][number] {
  const id = afterSales.nextId();
  return {
    id,
    case_id: `RET${id}`,
    created_at: shownDate(on.toISOString()),
    title: item.product_name,
    sku: item.product_sku,
    image: item.additional_data.image_url,
    quantity: 1,
    status,
    return_details: {order_id: order.order.increment_id},
    contact: {phone: customer.telephone, address: `${home.street}, ${home.city}`},
  };
}

const REPAIR_STATES = ['Cerere înregistrată', 'În lucru', 'Reparat, în drum spre tine'];

/** The latest request has no number yet, the one before a label to print, the third is repaired at home. */
function repaired(
  {order, suborder, item}: Bought,
  index: number,
  {customer, addresses: [home]}: Account,
  {afterSales, now}: World,
): AfterSales['repairs'][number] {
  const id = afterSales.nextId();
  const daysAgo = (days: number) => new Date(now().getTime() - days * DAY).toISOString();
  // The pickup is three days after the request: at index 4 the request is 86 days old, the pickup
  // 83, and the state stays at the last of the three.
  return {
    id,
    ...(index > 0 && {case_id: `SRV${id}`}),
    sku: item.product_sku,
    title: item.product_name,
    image: item.additional_data.image_url,
    order_id: order.order.increment_id,
    invoice_id: suborder.id,
    quantity: 1,
    created_at: daysAgo(6 + index * 20),
    status_description: REPAIR_STATES[Math.min(index, 2)],
    ...(index === 1 && {
      awb_label: makePdf([`ETICHETA TRANSPORT ${id}`, item.product_name]),
      awb_status: 'Așteaptă curierul',
    }),
    pickup_date: daysAgo(3 + index * 20).slice(0, 10),
    service_details: 'Se oprește după câteva minute de funcționare și nu mai pornește decât a doua zi.',
    type_of_repair: 'Garantie',
    should_pickup: index === 2 ? 0 : 1,
    email: customer.email,
    phone: customer.telephone,
    address: home.street,
    city: home.city,
    county: home.region,
  };
}

/** Purchases in stores, latest first, each with the given number of products. */
export function boughtInStores(sizes: number[], world: World): AfterSales['storePurchases'] {
  // The clock function is called detached from the world here, so it must not rely on "this".
  const {afterSales, catalogue, now, random, stores} = world;
  const chance = random.branch(`store purchases ${sizes.length}`);
  return sizes.map((size, index) => {
    const id = afterSales.nextId();
    // One generator serves all purchases in turn. The item ids stay distinct for up to ten
    // products in a purchase.
    const items = chance.sample(catalogue.skus, size).map((sku, place) => {
      // Each SKU drawn must have a product with at least one offer, or the next lines throw.
      const product = catalogue.product(sku)!;
      const {selling_price, base_price} = product.offers![0].price;
      return {
        id: id * 10 + place,
        product_sku: sku,
        product_name: product.name,
        price: Number(base_price),
        selling_price: Number(selling_price),
        qty_ordered: 1,
        row_total: Number(selling_price),
        additional_data: {image_url: product.image},
      };
    });
    // The total is added up in bani to avoid floating-point drift, then written as text: 10.1 and
    // 20.2 give "30.30". Each purchase but the fourth needs a store at its own index.
    return {
      id,
      increment_id: `B${id}`,
      date: new Date(now().getTime() - (8 + index * 45) * DAY).toISOString(),
      total: toLei(sum(items.map(({row_total}) => toBani(row_total)))).toFixed(2),
      // Some old purchases don't name their store.
      ...(index !== 3 && {store_name: stores[index].name}),
      items,
    };
  });
}

function reserved({afterSales, catalogue, now, random, stores}: World): AfterSales['reservations'] {
  return random
    .branch('reservations')
    .sample(catalogue.skus, 6)
    .map((sku, index) => {
      const product = catalogue.product(sku)!;
      const id = afterSales.nextId();
      // The six reservations are 2, 11, 20, 29, 38 and 47 days old, and each takes the store at
      // its own index.
      return {
        id,
        increment_id: `R${id}`,
        created_at: new Date(now().getTime() - (2 + index * 9) * DAY).toISOString(),
        store: {name: stores[index].name},
        items: [
          {
            product_sku: sku,
            product_name: product.name,
            qty_ordered: 1,
            selling_price: product.offers![0].price.selling_price,
            additional_data: {image_url: product.image},
          },
        ],
      };
    });
}
