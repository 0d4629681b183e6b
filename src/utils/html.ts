import {buildSettings} from '@/config/buildSettings';

import {asText} from './lenient';

/** Replaces all occurrences. Returns undefined for an empty text. */
export const replaceAllForSubstring = (
  text: string | null | undefined,
  search: string,
  replacement: string,
): string | undefined => (asText(text) ? text?.split(search).join(replacement) : undefined);

/** Makes relative links absolute. Returns undefined for an empty text. */
export const addDomainLink = (html: string | null | undefined): string | undefined => {
  const linked = replaceAllForSubstring(html, 'href="/', `href="${buildSettings.BASE_URL}/`);
  // The editor of the content pages writes "1pc" where it means its text size.
  return replaceAllForSubstring(linked, '1pc', '13px');
};

const ENTITIES: Readonly<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** A value as text for an HTML page, also inside the quotes of an attribute. */
export const escapeHtml = (value: string | number): string =>
  String(value).replace(/[&<>"']/g, character => ENTITIES[character]);
