/**
 * Whether a modal that wants to be shown may be shown yet. An iPhone shows one at a time, and never the one that was
 * refused meanwhile, not even when the first has closed.
 */
export type UseModalTurn = (isWanted: boolean) => boolean;
