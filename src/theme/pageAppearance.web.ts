import type {AppearanceChoice} from './ThemeContextProvider';

// Whoever uses the keyboard sees where they are. Any style of a component's own wins over these rules.
const focusRing = document.createElement('style');
focusRing.textContent = `
  :where(:focus-visible) {
    outline: 2px solid light-dark(#1D4ED8, #51C1ED);
    outline-offset: 2px;
  }
`;
document.head.append(focusRing);

/** Scroll bars, the page's ground and the focus ring follow the app's appearance. */
export function applyPageAppearance(choice: AppearanceChoice) {
  document.documentElement.style.colorScheme = choice ?? 'light dark';
}
