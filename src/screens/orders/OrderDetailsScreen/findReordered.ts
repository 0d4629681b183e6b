import type {Cart, CartLine} from '@/models/cart';
import type {Order} from '@/models/orders';

/** The number of pieces of each product, also of those in packs. */
function piecesIn(cart: Cart | null | undefined): Map<string, number> {
  const pieces = new Map<string, number>();
  const count = ({sku, quantity}: CartLine, packs = 1) =>
    pieces.set(sku, (pieces.get(sku) ?? 0) + Number(quantity) * packs);
  Object.values(cart?.cart_items ?? {}).forEach(line => count(line));
  Object.values(cart?.bundle_items ?? {}).forEach(pack =>
    pack.products.forEach(product => count(product, Number(pack.quantity))),
  );
  return pieces;
}

/**
 * Whether the cart has gained products of the order; not always all, because some may be sold out. Null if it has gained
 * nothing. Throws if that can't be told, because something else was added too or the earlier cart isn't known.
 */
export function findReordered(
  order: Order,
  before: Cart | null | undefined,
  after: Cart | null,
): true | null {
  const earlier = piecesIn(before);
  const ordered = (order.suborders ?? []).flatMap(({items}) => items.map(({product_sku}) => product_sku));
  const gained = [...piecesIn(after)].filter(([sku, pieces]) => pieces > (earlier.get(sku) ?? 0));
  if (gained.length === 0) {
    return null;
  }
  if (before === undefined || !gained.every(([sku]) => ordered.includes(sku))) {
    throw new Error('The products may come from elsewhere');
  }
  return true;
}
