/**
 * In a browser the stack navigator hides screens with "display: none". Without a layout their lists would lose the
 * scroll offset. The tab navigator only puts hidden tabs behind the current one, where the Tab key would still reach
 * them. These rules keep the layout of both, and tell `ScreenMotion` inside them to neither paint nor focus them. They
 * don't do so themselves, because a rule for the children of what has a certain inline style makes the browser look
 * through whole screens whenever one changes, which a scrolled list does all the time.
 */
const rules = document.createElement('style');
rules.textContent = `
  [aria-hidden="true"][style*="display: none"] {display: flex !important; --screen-visibility: hidden}
  [style*="z-index: -1"] {--screen-visibility: hidden}
`;
document.head.append(rules);

export {};
