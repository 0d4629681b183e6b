/**
 * The label that a screen reader and automated tests find an element by when it has no text of its own.
 * An element without an identifier has none.
 */
export const getTestIdAccessibilityLabel = (testId: string | undefined): string | undefined =>
  testId || undefined;
