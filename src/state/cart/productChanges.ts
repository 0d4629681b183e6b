import {appStorage} from '@/platform/storage';

const KEY = 'cartProductsChanged';

/**
 * Remembers on the device that the shopper may have changed the cart's products since an order was sent: the cart then
 * no longer tells whether it was ordered.
 */
export const noteProductChange = () => appStorage.set(KEY, 'true');
export const hasProductChange = () => appStorage.getString(KEY) !== undefined;
export const forgetProductChange = () => appStorage.remove(KEY);
