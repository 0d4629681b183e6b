/**
 * Romanian texts for a page that failed to load or opens in the browser.
 */
export const staticPages = {
  error: 'Pagina nu a putut fi incarcata',
  seeWeb: 'Vezi pagina in browser',
  back: 'Inapoi',
  openWeb: 'Deschide in browser',
} as const;
