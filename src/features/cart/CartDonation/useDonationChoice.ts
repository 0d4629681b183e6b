import {useState} from 'react';

const LEAST = 10;
const MOST = 50_000;

const isAccepted = (amount: number) => amount >= LEAST && amount <= MOST;

/** One of the suggested sums or an amount of the customer's own, never both. */
export function useDonationChoice() {
  const [sum, setSum] = useState<number>();
  /** Undefined until something is typed. */
  const [typed, setTyped] = useState<string>();

  return {
    sum,
    typed: typed ?? '',
    /** Only said: the shop decides what it takes. */
    isOutOfRange: typed !== undefined && !isAccepted(Number(typed)),
    /** What would be donated. */
    amount: sum ?? (typed || undefined),
    toggleSum: (pressed: number) => {
      setTyped(undefined);
      setSum(pressed === sum ? undefined : pressed);
    },
    type: (text: string) => {
      if (/^\d{0,5}$/.test(text)) {
        setTyped(text);
        setSum(undefined);
      }
    },
  };
}
