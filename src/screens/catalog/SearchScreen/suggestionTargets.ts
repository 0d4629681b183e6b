/*
 * Turns suggested categories and pages into small tagged targets, so that callers can switch on
 * `kind` instead of reading addresses. Nothing here navigates or keeps state.
 */
import type {SearchSuggestions} from '@/models/catalogue';
import {getPageURL, isUrl, isValidURL} from '@/utils/webAddresses';

export type Suggested<List extends keyof SearchSuggestions> = NonNullable<SearchSuggestions[List]>[number];

type CategoryTarget =
  {kind: 'link'; address: string} | {kind: 'category'; key: string} | {kind: 'resealedCategory'; key: string};

export function categoryTargetOf({url, url_absolute}: Suggested<'categories'>): CategoryTarget {
  // `||` also skips an empty `url_absolute`, not just a missing one.
  const address = url_absolute || url;
  if (address.startsWith('/')) {
    return {kind: 'link', address: getPageURL(address)};
  }
  // What passes this check is opened as it is; the rest is treated as a category key.
  if (isUrl(address) || isValidURL(address)) {
    return {kind: 'link', address};
  }
  // "resigilate/telefoane" gives the key "telefoane" of a resealed category; "telefoane" alone is
  // an ordinary category.
  return url?.includes('resigilate')
    ? {kind: 'resealedCategory', key: url.replace('resigilate/', '')}
    : {kind: 'category', key: address};
}

/** Pages of the web shop that are native screens in the app. */
const SupportedNativeScreens = ['/card-cadou/', '/resigilate/'].map(getPageURL);

/**
 * Compares whole addresses, so a missing final slash or an added query is no match.
 */
export const opensInApp = (pageUrl: string) => SupportedNativeScreens.includes(pageUrl);

type PageTarget = {kind: 'link' | 'browser'; address: string} | {kind: 'brand'; slug: string};

export function pageTargetOf({url}: Suggested<'pages'>): PageTarget {
  if (opensInApp(url)) {
    return {kind: 'link', address: url};
  }
  const brandSlug = url.includes('branduri') && url.split('/')[4];
  return brandSlug ? {kind: 'brand', slug: brandSlug} : {kind: 'browser', address: url};
}

/** The page that the search key opens instead of a listing: one that is a native screen, when no terms are suggested. */
export const redirectUriOf = ({pages, terms}: SearchSuggestions): string | undefined =>
  pages?.length && !terms?.length && opensInApp(pages[0].url) ? pages[0].url : undefined;

/**
 * A missing list counts as empty.
 */
export const isWithoutResults = ({products, terms, categories, pages}: SearchSuggestions): boolean =>
  [products, terms, categories, pages].every(list => !list?.length);
