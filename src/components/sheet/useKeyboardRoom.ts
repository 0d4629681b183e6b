/** On phones the bottom-sheet library moves the sheet with the keyboard itself. */
export const useKeyboardRoom = (): number => 0;
