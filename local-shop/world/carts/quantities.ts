import {refuse} from '../../core/refusals';
import type {World} from '../World';
import {priceLine} from './priceLine';
import type {StoredCart, StoredLine} from './StoredCart';

const MOST_OF_ONE = 20;

/** A resealed unit exists once, and so does a unit that stands on display. */
function mostOf(line: StoredLine, world: Pick<World, 'catalogue'>): number {
  const isResealed = world.catalogue.product(line.sku)?.resealed?.some(({sku}) => sku === line.sku);
  return isResealed || priceLine(line, world).isOnDisplay ? 1 : MOST_OF_ONE;
}

export function checkQuantity(line: StoredLine, world: Pick<World, 'catalogue'>) {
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
export function limitQuantities({lines}: StoredCart, world: Pick<World, 'catalogue'>) {
  for (const line of lines) {
    line.quantity = Math.min(line.quantity, mostOf(line, world));
  }
}
