/** Phones draw flags with a font of their own. */
export const useFlagFont = (): string | undefined => undefined;
