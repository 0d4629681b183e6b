import type {ShopSettings} from '../../core/settings';
import type {Catalogue} from '../World';
import type {Random} from '../random';
import type {ReviewBook} from '../reviewBook';

export interface CatalogueParts {
  random: Random;
  settings: ShopSettings;
  reviews: ReviewBook;
  now: () => Date;
}

export function createCatalogue(_parts: CatalogueParts): Catalogue {
  return {
    product: () => undefined,
    listItem: () => undefined,
    service: () => undefined,
    rechargeOption: () => undefined,
    bundles: sku => ({product: {sku, name: '', price: 0, regular_price: 0}, bundles: []}),
    bundle: () => undefined,
    packs: [],
    sellers: [],
    seller: () => undefined,
    storeStock: () => new Map(),
    skus: [],
    tree: [],
    setSoldOut: () => undefined,
  };
}
