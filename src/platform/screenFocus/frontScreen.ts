/** The screen that the shopper sees, also below a sheet. */
export const frontScreen: {element?: HTMLElement} = {};

/** Focuses what isn't a control, for whoever reads on from there. */
export function focusText(element: HTMLElement) {
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({preventScroll: true});
}

export const focusHeading = (screen: HTMLElement) =>
  focusText(screen.querySelector<HTMLElement>('h1, [role="heading"]') ?? screen);
