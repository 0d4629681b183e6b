/*
 * Sets the most pieces that a line or a pack may have. checkQuantity refuses a line above the
 * limit, while limitQuantities lowers the whole cart without an error; both take a line's limit
 * from mostOf.
 */
import {refuse} from '../../core/refusals';
import type {World} from '../World';
import {limitServices} from './lineServices';
import {priceLine} from './priceLine';
import {allLines, piecesOf, type StoredCart, type StoredLine} from './StoredCart';

const MOST_OF_ONE = {velmar: 20, keldaro: 25};
export const MOST_PACKS = 10;

type Shop = Pick<World, 'catalogue' | 'controls' | 'settings'>;

/** An open-box unit exists once, and so does a unit that stands on display. */
function mostOf(line: StoredLine, world: Shop): number {
  const isResealed = world.catalogue.product(line.sku)?.resealed?.some(({sku}) => sku === line.sku);
  // priceLine is called just for its display flag, and is skipped for an open-box unit.
  return isResealed || priceLine(line, world).isOnDisplay ? 1 : MOST_OF_ONE[world.settings.edition];
}

export function checkQuantity(line: StoredLine, world: Shop) {
  const most = mostOf(line, world);
  if (line.quantity > most) {
    throw refuse(
      400,
      most === 1
        ? 'Produsul este disponibil într-un singur exemplar.'
        : `Poți comanda cel mult ${most} de bucăți.`,
    );
  }
}

/** Carts that were joined may ask for more than there is. */
export function limitQuantities(cart: StoredCart, world: Shop) {
  for (const line of cart.lines) {
    line.quantity = Math.min(line.quantity, mostOf(line, world));
  }
  for (const pack of cart.packs) {
    pack.quantity = Math.min(pack.quantity, MOST_PACKS);
  }
  // Comes last, so that services are limited by the pieces left after the cuts above.
  allLines(cart).forEach(line => limitServices(line, piecesOf(line, cart)));
}
