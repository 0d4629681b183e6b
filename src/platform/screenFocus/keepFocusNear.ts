import {focusText, frontScreen} from './frontScreen';

// A button that disappears with its press, such as "Seteaza ca magazin favorit", would leave the focus nowhere.
document.addEventListener('focusout', ({target}) => {
  const element = target as Element;
  const around: HTMLElement[] = [];
  for (let part = element.parentElement; part && part !== frontScreen.element; part = part.parentElement) {
    around.push(part);
  }
  setTimeout(() => {
    const rest = around.find(part => frontScreen.element?.contains(part));
    if (rest && !element.isConnected && document.activeElement === document.body) {
      focusText(rest);
    }
  });
});
