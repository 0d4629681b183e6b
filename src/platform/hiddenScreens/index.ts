/** The native navigators keep the layout of hidden screens. */
export {};
