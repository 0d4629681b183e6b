/** Phones press what has the focus with any key that their keyboards have for it. */
export {};
