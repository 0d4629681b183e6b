import type {AppearanceChoice} from './ThemeContextProvider';

// `:where` has no specificity, so every style of a component overrides the ring.
const focusRing = document.createElement('style');
focusRing.textContent = `
  :where(:focus-visible) {
    /* Safari before 17.5 doesn't know light-dark() and keeps this blue, which shows on light and on dark pages. */
    outline: 2px solid #3B82F6;
    outline-color: light-dark(#1D4ED8, #51C1ED);
    outline-offset: 2px;
  }
  [data-focus-ring="inside"]:focus-visible {
    outline-style: none;
  }
  [data-focus-ring="inside"]:focus-visible::after {
    content: '';
    position: absolute;
    inset: 0;
    border: 3px solid #1D4ED8;
    box-shadow: inset 0 0 0 2px #FFFFFF;
  }
`;
document.head.append(focusRing);

/** Applies light or dark mode to what the browser draws: scroll bars, the page's background, the focus ring. */
export function applyPageAppearance(choice: AppearanceChoice) {
  document.documentElement.style.colorScheme = choice ?? 'light dark';
}
