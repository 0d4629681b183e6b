/** On phones the layer itself takes every press. */
export const useHeldKeys = (_layer: unknown, _isShown: boolean) => undefined;
