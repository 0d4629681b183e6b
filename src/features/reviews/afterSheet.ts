/** By then a sheet that was told to close has gone, and the message sheet can open. */
export const AFTER_SHEET = 300; // ms
