/** Only a browser has a mouse. */
export {};
