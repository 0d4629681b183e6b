/*
 * Connects the controls of a line's services with the requests that change them. The hook returns
 * one function that adds chosen offers and one that builds the handlers of a single service.
 * Deleting and stepping pass through a shared helper that shows the resulting message, while
 * adding bypasses it.
 */
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import type {CartLine, CartServiceLine, CartServiceOffer} from '@/models/cart';
import type {Id} from '@/models/common';

import {isStillOffered} from './offeredServices';
import {addProductService, changeQuantityService, deleteService} from '../changes/lineServices';

/** Changes the services of a line. For a product of a promo pack the whole pack is blocked meanwhile. */
export function useServiceChanges(line: CartLine, bundleId?: Id) {
  const addMessage = useAddMessage();
  const {id, sku, seller_id, add_to_cart_available_links: offers} = line;
  // Every change carries this key: the pack's id if there is one, otherwise the SKU of the line
  // itself.
  const busyItem = bundleId ?? sku;

  // A change that resolves with undefined ends silently here.
  const confirm = async (change: Promise<string | undefined>) => {
    const message = await change;
    if (message) {
      addMessage(message, 'success');
    }
  };
  const step = (service: CartServiceLine, by: 1 | -1) =>
    void confirm(changeQuantityService(id, service.sku, seller_id, service.quantity, by, busyItem));

  return {
    add: (chosen: CartServiceOffer[]) =>
      void addProductService(
        chosen.map(offer => ({
          sku: offer.sku,
          parent_item_id: id,
          seller_id,
          quantity: 1,
          productSku: busyItem,
        })),
      ),
    // Without a current offer for the service onIncrease is undefined, while decreasing and
    // deleting stay possible.
    controlsOf: (service: CartServiceLine) => ({
      onDelete: () => void confirm(deleteService(id, service.sku, seller_id, busyItem)),
      onDecrease: () => step(service, -1),
      onIncrease: isStillOffered(service.sku, offers) ? () => step(service, 1) : undefined,
    }),
  };
}
