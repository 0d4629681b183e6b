import type {Cart} from '@/models/cart';

export type Addition = {
  /** The sku that was added; for an open-box unit, the unit's own. */
  sku: string;
  seller_id: number;
  /** The cart before the addition, if it was loaded. */
  before?: Cart | null;
  /** The product was added in order to reserve it in a store. */
  fromReservation?: boolean;
  /** Called when the sheet is closed without opening another screen. */
  onContinue?: () => void;
};

type Listener = (addition: Addition) => void;

const listeners = new Set<Listener>();

export function subscribeToAdditions(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Opens the sheet that confirms an addition to the cart. Call it after the cart has been updated. */
export const showAddedToCart = (addition: Addition) => listeners.forEach(listener => listener(addition));
