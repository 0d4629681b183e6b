export const ADD_PRODUCT_OBSERVER = 'ADD_PRODUCT_OBSERVER' as const;
export const REMOVE_PRODUCT_OBSERVER_START = 'REMOVE_PRODUCT_OBSERVER_START' as const;
export const REMOVE_PRODUCT_OBSERVER = 'REMOVE_PRODUCT_OBSERVER' as const;

/** The number of mounted product pages for each sku. */
export type DataObservers = {products: {[sku: string]: number | undefined}};
