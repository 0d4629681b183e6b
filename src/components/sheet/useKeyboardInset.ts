/** 0 on phones, where the bottom-sheet library moves the sheet above the keyboard. */
export const useKeyboardInset = (): number => 0;
