import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';

/** Shown when the connection was lost while ordering and the cart is empty now: the order was most likely placed. */
export const showOrderMayBePlaced = () =>
  addMessage(
    'Conexiunea s-a intrerupt la trimiterea comenzii, iar cosul tau este acum gol. Daca a fost inregistrata, gasesti comanda in contul tau si in emailul de confirmare.',
    'info',
  );
