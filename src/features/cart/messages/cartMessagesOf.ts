import type {Cart, CartMessage} from '@/models/cart';
import {asList} from '@/utils/lenient';

export type CartMessageKind = 'info' | 'success' | 'error' | 'warning' | 'other';

const KINDS: Record<number, CartMessageKind | undefined> = {
  1: 'info',
  2: 'success',
  3: 'error',
  4: 'warning',
};

export type ShownCartMessage = {text: string; kind: CartMessageKind};

type Holder = {messages?: Cart['messages']};

/** What the shop says about a cart, a line or a service. After a reorder the messages are plain texts. */
export const cartMessagesOf = (holder: Holder | null | undefined): ShownCartMessage[] =>
  asList<CartMessage | string>(holder?.messages).flatMap(message => {
    const {message: text, level} = typeof message === 'string' ? {message, level: 1} : (message ?? {});
    return typeof text === 'string' ? [{text, kind: KINDS[level] ?? 'other'}] : [];
  });
