/**
 * In a browser the stack navigator hides screens with "display: none". Without a layout their lists would lose the
 * scroll offset. The tab navigator only puts hidden tabs behind the current one, where the Tab key would still reach
 * them. These rules keep the layout of both, but neither paint nor focus them. The first hides the screen's content and
 * not the screen itself, which Chromium might leave hidden after it has become the current one again.
 */
const rules = document.createElement('style');
rules.textContent = `
  [aria-hidden="true"][style*="display: none"] {display: flex !important}
  [aria-hidden="true"][style*="display: none"] > *,
  [style*="z-index: -1"] > [aria-hidden="true"] {visibility: hidden; content-visibility: hidden}
`;
document.head.append(rules);

export {};
