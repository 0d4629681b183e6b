import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';

/** For a cart that is empty after the connection was lost over its order: the shop has most likely taken that. */
export const tellOfUnheardOrder = () =>
  addMessage(
    'Conexiunea s-a intrerupt la trimiterea comenzii, iar cosul tau este acum gol. Daca a fost inregistrata, gasesti comanda in contul tau si in emailul de confirmare.',
    'info',
  );
