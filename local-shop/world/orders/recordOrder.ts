/*
 * Converts a priced cart into a stored order. The cart is drawn once, and its totals per seller
 * drive the rest: each seller gets a suborder whose goods are collected from loose lines and
 * packs, valued in bani and reduced by a share of that seller's discount. Sums are worked out in
 * bani and written in lei. At the end the order is confirmed if its state allows it, then added to
 * the world's orders.
 */
import type {Cart, CartLine, CartServiceLine} from '../../../src/models/cart';
import type {CustomerAddress} from '../../../src/models/customer';
import type {OrderAddress, OrderItem, OrderState, Suborder} from '../../../src/models/orders';
import {drawCart} from '../carts/drawCart';
import type {StoredCart} from '../carts/StoredCart';
import {findService} from '../catalogue/services';
import {share, sum, toBani, toLei, type Bani} from '../money';
import {PAYMENT_TITLES} from '../paymentTitles';
import {findStoreByErpId} from '../stores';
import type {World} from '../World';
import {isUnderWay, ORDER_LABELS, type StoredOrder} from './StoredOrder';

interface OrderTerms {
  customerId?: number;
  email: string;
  placedAt: Date;
  state: OrderState;
  /** The customer takes a unit that stood on display. */
  acceptsDisplayUnit?: boolean;
}

/** Turns a cart into an order with one part for each seller, and remembers it. */
export function recordOrder(stored: StoredCart, terms: OrderTerms, world: World): StoredOrder {
  const {cart, totals} = drawCart(stored, world);
  const id = world.orders.nextId();
  // Id 57 gives the order number 257, and its part from seller 12 becomes 257-12.
  const increment_id = `2${id}`;
  const at = terms.placedAt.toISOString();
  const telephone = stored.telephone ?? world.accounts.find(terms.customerId)?.customer.telephone;
  const status = {status: ORDER_LABELS[terms.state], status_code: terms.state};
  const transportOf = (sellerId: number) =>
    sum((cart.shipping_taxes ?? []).map(tax => (tax.seller_id === sellerId ? toBani(tax.value) : 0)));

  const suborders = totals.sellers.map((seller, index): Suborder => {
    const goods = goodsOf(cart, seller.sellerId);
    // The shares follow the sequence of the goods, which is why discounts[place] below belongs to
    // the item at the same place. Reordering or filtering one list alone would put discounts on
    // the wrong rows.
    const discounts = share(
      seller.discount,
      goods.map(({worth}) => worth),
    );
    // Ids are built from the order's: for order 57, the second seller's part is 571 and its third
    // item 5700 + 20 + 2 = 5722. Item ids stay distinct while there are at most five sellers with
    // at most twenty items each.
    return {
      id: id * 10 + index,
      increment_id: `${increment_id}-${seller.sellerId}`,
      order_increment_id: increment_id,
      seller_id: seller.sellerId,
      seller_name: world.catalogue.seller(seller.sellerId)?.name ?? '',
      ...status,
      subtotal: toLei(seller.products),
      payment_tax: toLei(seller.paymentFee),
      shipping_amount: toLei(transportOf(seller.sellerId)),
      grand_total: toLei(seller.total),
      has_seller_review: false,
      items: goods.map(({item, worth}, place) => ({
        ...item,
        id: id * 100 + index * 20 + place,
        row_total: toLei(worth - discounts[place]),
      })),
    };
  });
  const billing = cart.billing_address ?? {};
  const delivery = cart.virtual ? undefined : cart.shipping_address;
  // A delivery address without a first name can't name the receiver, so the billing address does;
  // the same goes for a virtual cart, which has no delivery.
  const receiver = delivery?.first_name ? delivery : billing;
  // In the shipping address the delivery fields lie over the billing ones, so what the delivery
  // leaves out is filled from billing. A virtual cart gets no shipping address.
  const order: StoredOrder = {
    customerId: terms.customerId,
    email: terms.email,
    isPaidByCard: ['payu_cc', 'adyen_cc'].includes(cart.payment_method?.payment_code ?? ''),
    lines: stored.lines,
    packs: stored.packs,
    singleUnits: [],
    invoices: [],
    withoutPdf: [],
    order: {
      id,
      increment_id,
      registered_at: at,
      created_at: at,
      shipping_customer_name: `${receiver.first_name ?? ''} ${receiver.last_name ?? ''}`.trim(),
      grand_total: toLei(totals.total),
      ...status,
      subtotal: toLei(totals.products),
      discount_amount: toLei(totals.discount),
      shipping_method: deliveryLabel(cart),
      payment_method: PAYMENT_TITLES[cart.payment_method?.payment_code ?? 'no_payment_required'],
      billing_address: orderAddress(billing, 1, telephone),
      ...(delivery && {shipping_address: orderAddress({...billing, ...delivery}, 2, telephone)}),
      payment: {additional_data: {payment_tax_total: toLei(totals.paymentFee)}},
      additional_data: {
        product_skus: suborders.flatMap(({items}) => items.map(item => item.product_sku)),
        split_shipping: (cart.shipping_taxes ?? []).map(tax => ({
          seller: tax.seller_id,
          name: tax.name,
          shipping_amount: tax.value,
        })),
        sgr_taxes: {details: cart.sgr_taxes?.details?.map(({name, value}) => ({name, value})) ?? []},
        reserve_last_product_on_shelf_user_agreement: terms.acceptsDisplayUnit ?? false,
      },
      suborders,
    },
  };
  // What comes by e-mail has no door to be paid at: it waits for the money.
  const isUnpaid = cart.virtual && terms.state === 'registered' && totals.total > 0;
  if (isUnderWay(terms.state) && !isUnpaid) {
    world.orders.confirm(order, terms.placedAt);
  }
  world.orders.add(order);
  return order;
}

/**
 * The worth is that of the whole row, in bani and before discount. The id and the row total are
 * left out because they depend on the item's place and its share of the discount, which
 * recordOrder works out.
 */
type Goods = {item: Omit<OrderItem, 'id' | 'row_total'>; worth: Bani};

/**
 * Services follow their product directly, and packs come after loose lines. This sequence decides
 * the item ids.
 */
function goodsOf(cart: Cart, sellerId: number): Goods[] {
  const lines = Object.values(cart.cart_items ?? {})
    .filter(line => line.seller_id === sellerId)
    .flatMap(line => [lineItem(line), ...(line.child_items ?? []).map(serviceItem)]);
  const packs = Object.values(cart.bundle_items ?? {})
    .filter(pack => pack.seller_id === sellerId)
    .flatMap(pack => {
      // The price of all packs bought is split over the products, with their own totals as
      // weights. Services inside a pack stay outside the split and keep their own price.
      const prices = share(
        toBani(pack.selling_price) * pack.quantity,
        pack.products.map(product => toBani(product.total)),
      );
      return pack.products.flatMap((product, index) => [
        packItem(product, prices[index], pack.quantity),
        ...(product.child_items ?? []).map(serviceItem),
      ]);
    });
  return [...lines, ...packs];
}

function lineItem(line: CartLine): Goods {
  const {resealed_code, gift_card, taxes} = line.additional_data ?? {};
  return {
    worth: toBani(line.selling_price) * line.quantity,
    item: {
      product_sku: line.sku,
      product_name: line.name,
      price: line.selling_price,
      selling_price: line.selling_price,
      qty_ordered: line.quantity,
      additional_data: {
        image_url: line.image,
        ...(resealed_code && {resealed_code}),
        ...(line.is_reserve_last_on_shelf && {is_reserve_last_on_shelf: true}),
        ...(gift_card && {gift_card: {value: gift_card.value}}),
        ...(taxes && {taxes}),
      },
    },
  };
}

/** A product of a pack names the price of all its pieces: orders count that price once. */
function packItem(product: CartLine, worth: Bani, packs: number): Goods {
  // Name, picture and extras come from lineItem, but its worth and prices are replaced. Two pieces
  // per pack in three packs give a quantity of 6, and the price stands for all six together.
  const {item} = lineItem(product);
  const {bundle_info} = product.additional_data ?? {};
  return {
    worth,
    item: {
      ...item,
      price: toLei(worth),
      selling_price: toLei(worth),
      qty_ordered: product.quantity * packs,
      additional_data: {...item.additional_data, bundle_info: {id: bundle_info?.id}},
    },
  };
}

const serviceItem = (service: CartServiceLine): Goods => ({
  worth: toBani(service.price) * service.quantity,
  item: {
    product_sku: service.sku,
    product_name: findService(service.sku)?.name ?? service.name,
    price: service.price,
    selling_price: service.price,
    qty_ordered: service.quantity,
    additional_data: {image_url: service.image},
  },
});

/**
 * Type 1 is the billing address and type 2 the delivery, which carries no company and has customer
 * type 1 whatever the address says. If the address points to a store, the store's name and address
 * become the street and the city is left out.
 */
function orderAddress(address: CustomerAddress, type: 1 | 2, telephone: string | undefined): OrderAddress {
  const store = findStoreByErpId(address.store_location_id);
  return {
    type,
    customer_type: type === 2 ? 1 : (address.customer_type ?? 1),
    ...(type === 1 && address.company && {company: address.company}),
    firstname: address.first_name ?? '',
    lastname: address.last_name ?? '',
    telephone: address.telephone ?? telephone,
    street: store ? `${store.name}, ${store.address}` : (address.street ?? ''),
    region: store?.region_name ?? address.region,
    city: store ? undefined : address.city,
    country_code: address.country_code ?? 'RO',
  };
}

function deliveryLabel(cart: Cart): string {
  const store = findStoreByErpId(cart.shipping_address?.store_location_id)?.name ?? '';
  // A virtual cart counts as having no method, so it gets the electronic label even if a method is
  // set. A method without a case of its own is labelled as home delivery.
  switch (cart.virtual ? undefined : cart.shipping_method) {
    case undefined:
      return 'Livrare electronică';
    case 'ship_to_store':
      return `Livrare în magazinul ${store}`;
    case 'reservation':
      return `Rezervare în magazinul ${store}`;
    case 'reservation_with_same_day_delivery':
      return 'Livrare în aceeași zi, din magazin';
    case 'abroad_delivery':
      return `Livrare în străinătate, ${cart.shipping_method_option?.productName ?? 'curier internațional'}`;
    default:
      return 'Livrare la domiciliu';
  }
}
