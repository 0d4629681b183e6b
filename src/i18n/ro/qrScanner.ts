/*
 * Romanian texts for scanning a product's QR code.
 */
import {brandWord} from '../editionWords';

/**
 * `notVelmarProduct` names the current edition's brand, whichever that is.
 */
export const qrScanner = {
  notVelmarProduct: `Codul QR scanat nu reprezinta un produs ${brandWord}`,
  scanProduct: 'Scaneaza codul QR',
  scanAgain: 'Scaneaza din nou',
} as const;
