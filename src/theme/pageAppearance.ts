import type {AppearanceChoice} from './ThemeContextProvider';

/** Only a browser has a page around the app. */
export function applyPageAppearance(_choice: AppearanceChoice) {}
