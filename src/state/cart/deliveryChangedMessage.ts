/** The cart's error message after the backend has changed a store pickup to a reservation. */
export const DELIVERY_CHANGED_TO_RESERVATION =
  'Ti-am selectat metoda de livrare “Rezervare in magazin“ deoarece produsul/produsele din cos exista deja in stocul magazinului.';
