/** An HTML page for a text from the shop. Its content policy blocks all scripts. */
export const formatHtmlSource = (html: string, backgroundColor = 'transparent', textColor = '#fff'): string =>
  `<!DOCTYPE html><html><head><meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="script-src 'none'"><meta name="viewport" content="width=device-width, initial-scale=1.0"><style>.is-hidden-in-mobile-app { display: none }</style></head><body style="background-color: ${backgroundColor}; color: ${textColor}">${html}</body></html>`;
