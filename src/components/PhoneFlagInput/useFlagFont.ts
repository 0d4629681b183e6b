/** Phones have flag emojis of their own. */
export const useFlagFont = (): string | undefined => undefined;
