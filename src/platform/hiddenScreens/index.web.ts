/**
 * The navigation hides the screens beneath the one in front with "display: none". That takes their size from them, and
 * a list without a size forgets how far it was scrolled. The other tabs it only lays under the one in front, where the
 * Tab key still finds them. Laid out but not drawn, both stay as they were and out of the way.
 */
const rule = document.createElement('style');
rule.textContent = `
  [aria-hidden="true"][style*="display: none"] {display: flex !important}
  [aria-hidden="true"][style*="display: none"],
  [style*="z-index: -1"] > [aria-hidden="true"] {visibility: hidden; content-visibility: hidden}
`;
document.head.append(rule);

export {};
