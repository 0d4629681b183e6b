import type {SearchHistoryTerm} from '@/state/search/types';

/** What follows the name in an entry that leads to more than a search, in the order in which it is looked for. */
const MARKERS = {
  product: '-sku:',
  category: '-catKey:',
  resealedCategory: '-resealedCatKey:',
} as const;

type MarkedKind = keyof typeof MARKERS;

export type HistoryTarget = {kind: 'text'; name: string} | {kind: MarkedKind; name: string; key: string};

export const writeHistoryTerm = (kind: MarkedKind, name: string, key: string): SearchHistoryTerm =>
  `${name}${MARKERS[kind]}${key}`;

/** A marker with nothing behind it doesn't count. */
export function readHistoryTerm(term: SearchHistoryTerm): HistoryTarget {
  for (const kind of Object.keys(MARKERS) as MarkedKind[]) {
    const [name, key] = term.split(MARKERS[kind]);
    if (key) {
      return {kind, name, key};
    }
  }
  return {kind: 'text', name: term.split(MARKERS.product)[0]};
}
