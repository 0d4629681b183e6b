/** Not needed on phones, where the system handles the keys. */
export {};
