import type {Cart} from '@/models/cart';

export type CartMessageKind = 'info' | 'success' | 'error' | 'warning' | 'other';

const KINDS: Record<number, CartMessageKind | undefined> = {
  1: 'info',
  2: 'success',
  3: 'error',
  4: 'warning',
};

export type ShownCartMessage = {text: string; kind: CartMessageKind};

type Holder = {messages?: Cart['messages']};

/** What the shop says about a cart, a line or a service. */
export const cartMessagesOf = (holder: Holder | null | undefined): ShownCartMessage[] =>
  (holder?.messages ?? []).map(({message, level}) => ({text: message, kind: KINDS[level] ?? 'other'}));
