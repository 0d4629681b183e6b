import type {AppearanceChoice} from './ThemeContextProvider';

/** Does nothing on phones: only a browser has a page around the app. */
export function applyPageAppearance(_choice: AppearanceChoice) {}
