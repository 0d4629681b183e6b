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
    /** Only shows a warning; the backend validates the amount. */
    isOutOfRange: typed !== undefined && !isAccepted(Number(typed)),
    /** The chosen amount. */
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
