import {useOpenPdf} from '@/features/documents/useOpenPdf';
import type {Id} from '@/models/common';

import {loadInvoicePdf, type OrderSource} from './orderRequests';

/** Opens the PDFs of invoices. */
export function useInvoicePdf(source: OrderSource) {
  const {open, isOpening} = useOpenPdf(
    'A aparut o eroare sau factura nu este inca generata, incearca mai tarziu!',
  );
  // An online order and a purchase in a store may have invoices with the same number.
  const place = source === 'online' ? 'online' : 'magazin';
  return {
    isOpening,
    /** Call it directly in the press handler: browsers block a tab that opens later. */
    openInvoice: ({id, name}: {id: Id; name?: string}) =>
      void open(`${name || 'Factura'} ${place} ${id}`, () => loadInvoicePdf(id, source)),
  };
}
