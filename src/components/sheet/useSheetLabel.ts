/** Only browsers need a name for dialogs. On phones the screen reader starts with the heading. */
export const useSheetLabel = (_container: unknown) => undefined;
