/** The cart's error while the gateway has made a reservation out of a delivery to the store. */
export const DELIVERY_CHANGED_TO_RESERVATION =
  'Ti-am selectat metoda de livrare “Rezervare in magazin“ deoarece produsul/produsele din cos exista deja in stocul magazinului.';
