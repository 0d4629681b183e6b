/*
 * Holds the fixed choices of the return form as pairs of Romanian label and number. The value
 * types come from ReturnRequestBody, so the compiler rejects a number that the request's field
 * doesn't allow.
 */
import type {Choice} from '@/components/form/SelectField';
import type {ReturnRequestBody} from '@/models/orders';

/**
 * The last choice has the value 0, so a check for a missing reason must not rely on truthiness.
 */
export const RETURN_REASONS: readonly Choice<ReturnRequestBody['reason']>[] = [
  {label: 'Nemultumit de produs', value: 1},
  {label: 'Produs Defect', value: 2},
  {label: 'Accesorii Lipsa', value: 3},
  {label: 'Cutie Lovita', value: 4},
  {label: 'Altele', value: 0},
];

export const TO_CARD = 2;
export const AS_GIFT_CARD = 3;

export const REFUND_METHODS: readonly Choice<ReturnRequestBody['refund_type']>[] = [
  {label: 'Retur pe card', value: TO_CARD},
  {label: 'eGift Card', value: AS_GIFT_CARD},
];

export const RETURN_ACTIONS: readonly Choice<number>[] = [{label: 'Valoare returnata', value: 2}];
