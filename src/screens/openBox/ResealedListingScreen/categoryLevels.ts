import type {ResealedCategoryNode} from '@/models/catalogue';

import {WHOLE_CATALOGUE} from './resealedListing';

/** A category, or the first row of a level, which stands for all of the level's products. */
export type MenuRow = ResealedCategoryNode & {
  isAllButton?: boolean;
  isFirstLevel?: boolean;
  /** The name that the listing gets instead of the row's own. */
  listingLabel?: string;
};

type Tree = readonly ResealedCategoryNode[];
type Found = {node: ResealedCategoryNode; parent?: ResealedCategoryNode};

const allProducts = {name: 'Toate produsele', isAllButton: true};

const buildMainMenu = (tree: Tree): MenuRow[] => [
  {...allProducts, url_key: '', listingLabel: WHOLE_CATALOGUE, isFirstLevel: true},
  ...tree,
];

const buildCategoryMenu = ({url_key, name, subcategories = []}: ResealedCategoryNode): MenuRow[] => [
  {...allProducts, url_key, listingLabel: name},
  ...subcategories,
];

/** The first category with this key, from top to bottom. */
function searchTree(tree: Tree, key: string, parent?: ResealedCategoryNode): Found | undefined {
  for (const node of tree) {
    const found = node.url_key === key ? {node, parent} : searchTree(node.subcategories ?? [], key, node);
    if (found) {
      return found;
    }
  }
  return undefined;
}

/** The level on which a category is shown: its own, if it has one. `isUp`: the level above that one. */
export function buildData(tree: Tree, key: string, isUp = false): MenuRow[] {
  const found = key ? searchTree(tree, key) : undefined;
  if (found && !isUp && found.node.subcategories?.length) {
    return buildCategoryMenu(found.node);
  }
  return found?.parent ? buildCategoryMenu(found.parent) : buildMainMenu(tree);
}
