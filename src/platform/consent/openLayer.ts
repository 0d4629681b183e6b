/*
 * Holds the one open consent layer outside React, between showLayer, which waits for an answer,
 * and the sheet, which gives it through close.
 */
import type {ConsentStyle, ServiceConsent} from './types';

export interface OpenLayer {
  isFirst: boolean;
  consents: ServiceConsent[];
  style: ConsentStyle;
  close(consents: ServiceConsent[]): void;
}

let openLayer: OpenLayer | undefined;
const listeners = new Set<() => void>();

function setOpenLayer(layer: OpenLayer | undefined) {
  // Set before the listeners run, as they read it through getOpenLayer.
  openLayer = layer;
  listeners.forEach(listener => listener());
}

export const getOpenLayer = () => openLayer;

export function subscribeToOpenLayer(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Resolves with the consents in force once the user has closed the layer. */
export const showLayer = (layer: Omit<OpenLayer, 'close'>) =>
  new Promise<ServiceConsent[]>(resolve =>
    setOpenLayer({
      ...layer,
      close: consents => {
        // The sheet goes first, then whoever waits continues.
        setOpenLayer(undefined);
        resolve(consents);
      },
    }),
  );
