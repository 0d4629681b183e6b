import {t} from '@/i18n';

export type StoreStock = {text: string; isPlenty: boolean};

/** A store's stock of a product as a text; empty if there is none. */
export function storeStock(quantity: number | undefined): StoreStock | undefined {
  if (quantity === undefined || quantity < 1) {
    return undefined;
  }
  if (quantity >= 6) {
    return {text: t('basket:chooseStore:enoughStock'), isPlenty: true};
  }
  if (quantity > 2) {
    return {text: t('basket:chooseStore:lowQty'), isPlenty: false};
  }
  if (quantity === 2) {
    return {text: t('basket:chooseStore:lastProduct'), isPlenty: false};
  }
  return quantity === 1 ? {text: t('basket:chooseStore:productInShop'), isPlenty: false} : undefined;
}
