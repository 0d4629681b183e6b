import {Keyboard} from 'react-native';

const LONGEST_WAIT = 300; // ms

/** Runs the callback once the keyboard has closed, because a sheet that opens earlier would move down with it. */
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
