export type Addition = {
  /** As it was added: for an open-box unit the unit's own. */
  sku: string;
  seller_id: number;
  /** The product goes into the cart because it can only be reserved from there. */
  fromReservation?: boolean;
  /** Runs when the sheet has been closed to go on shopping, and not when it has led somewhere. */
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

/** Opens the sheet that confirms an addition to the cart. For after the cart has answered. */
export const showAddedToCart = (addition: Addition) => listeners.forEach(listener => listener(addition));
