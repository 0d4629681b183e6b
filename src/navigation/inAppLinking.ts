type Listener = (url: string) => void;

const listeners = new Set<Listener>();

/** Follows a shop address as if it were a link opened on the device. */
export function followShopLink(url: string) {
  listeners.forEach(listener => listener(url));
}

export function subscribeToShopLinks(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
