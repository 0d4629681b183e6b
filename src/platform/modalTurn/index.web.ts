/*
 * Grants each wish at once: here no modal waits for another.
 */
import type {UseModalTurn} from './types';

export const useModalTurn: UseModalTurn = isWanted => isWanted;
