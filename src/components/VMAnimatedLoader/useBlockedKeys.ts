/** Only browsers need this: on phones the layer blocks all input itself. */
export const useBlockedKeys = (_layer: unknown, _isShown: boolean) => undefined;
