import type {SearchHistoryTerm} from '@/state/search/types';

/** Separates the name from the key in entries that open more than a search. They are tried in this order. */
const MARKERS = {
  product: '-sku:',
  category: '-catKey:',
  resealedCategory: '-resealedCatKey:',
} as const;

type MarkedKind = keyof typeof MARKERS;

type HistoryTarget = {kind: 'text'; name: string} | {kind: MarkedKind; name: string; key: string};

export const writeHistoryTerm = (kind: MarkedKind, name: string, key: string): SearchHistoryTerm =>
  `${name}${MARKERS[kind]}${key}`;

/** A marker without a key after it is ignored. */
export function readHistoryTerm(term: SearchHistoryTerm): HistoryTarget {
  for (const kind of Object.keys(MARKERS) as MarkedKind[]) {
    const [name, key] = term.split(MARKERS[kind]);
    if (key) {
      return {kind, name, key};
    }
  }
  return {kind: 'text', name: term.split(MARKERS.product)[0]};
}
