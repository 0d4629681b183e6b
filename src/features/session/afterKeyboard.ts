import {Keyboard} from 'react-native';

const LONGEST_WAIT = 300; // ms

/** A sheet that opens while the keyboard goes down would follow it. Without a keyboard it opens at once. */
export function afterKeyboard(open: () => void) {
  if (!Keyboard.isVisible()) {
    open();
    return;
  }
  const finish = () => {
    subscription.remove();
    clearTimeout(timer);
    open();
  };
  const subscription = Keyboard.addListener('keyboardDidHide', finish);
  const timer = setTimeout(finish, LONGEST_WAIT);
  Keyboard.dismiss();
}
