/*
 * Looks up a category by its key and throws a 404 refusal for an unknown one, so callers always
 * get a node.
 */
import {refuse} from '../../core/refusals';
import type {Shelves} from '../../world/catalogue/Shelves';
import type {CategoryNode} from '../../world/catalogue/tree';

export function findCategory(shelves: Shelves, key: string): CategoryNode {
  const node = shelves.category(key);
  if (!node) {
    throw refuse(404, `Categoria "${key}" nu există.`);
  }
  return node;
}
