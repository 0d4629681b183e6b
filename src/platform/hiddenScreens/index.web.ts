/**
 * The navigation hides the screens beneath the one in front with "display: none". That takes their size from
 * them, and a list without a size forgets how far it was scrolled. Laid out but not drawn, they stay as they were.
 */
const rule = document.createElement('style');
rule.textContent =
  '[aria-hidden="true"][style*="display: none"] {display: flex !important; visibility: hidden; content-visibility: hidden}';
document.head.append(rule);

export {};
