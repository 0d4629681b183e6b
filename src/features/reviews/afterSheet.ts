/** Time for a sheet's closing animation, after which the message sheet can open. */
export const AFTER_SHEET = 300; // ms
