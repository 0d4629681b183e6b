/**
 * In a browser the stack navigator hides screens with "display: none". Without a layout their lists would lose the
 * scroll offset. The tab navigator only puts hidden tabs behind the current one, where the Tab key would still reach
 * them. These rules keep the layout of both, and hand a property down by which `ScreenMotion`, inside each screen, is
 * neither painted nor focused. Hidden itself, a screen might stay so in Chromium after it has become the current one
 * again; and a rule for the children of an element with a certain inline style would make the browser check whole
 * screens at each change of one, which a scrolled list makes all the time.
 */
const rules = document.createElement('style');
rules.textContent = `
  [aria-hidden="true"][style*="display: none"] {display: flex !important; --screen-visibility: hidden}
  [style*="z-index: -1"] {--screen-visibility: hidden}
`;
document.head.append(rules);

export {};
