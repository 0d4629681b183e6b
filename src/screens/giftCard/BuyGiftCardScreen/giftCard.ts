/*
 * Holds the data side of the gift card form: its empty values, its validation rules and the
 * conversion into a cart item. Form values are all text, so the amount becomes a number twice,
 * once in its check and once when the item is built.
 */
import {atMost, type FormRuleSet, lengthRules, required} from '@/components/form/rules';
import {OWN_SELLER_ID} from '@/config/buildSettings';
import {GIFT_CARD_SKU} from '@/constants/constants';
import {t} from '@/i18n';
import {multipleValidation, type ValidationResult} from '@/utils/validators';

/** Values in lei that can be chosen with one press. */
export const PRESET_VALUES = [200, 300, 500, 1000];

/**
 * These limits apply to typed amounts only. Presets skip the check, so they must be kept within
 * 200 to 5000 by hand, and the Romanian terms texts repeat the same numbers.
 */
const LOWEST_VALUE = 200;
const HIGHEST_VALUE = 5000;

export const EMPTY_FORM = {
  buyerName: '',
  buyerMessage: '',
  receiverName: '',
  receiverEmail: '',
  receiverEmailConfirm: '',
  amount: '',
};

export type GiftCardValues = typeof EMPTY_FORM;

/**
 * Returns true or the message to show. "250.5" and "abc" fail the integer test, "199" is too low,
 * "5001" is too high, and both "200" and "5000" pass.
 */
function checkAmount(text: unknown): ValidationResult {
  const amount = Number(text);
  if (!Number.isInteger(amount)) {
    return 'Valoarea introdusa nu este valida';
  }
  if (amount < LOWEST_VALUE) {
    return t('giftcard:amountMinValue');
  }
  return amount <= HIGHEST_VALUE || t('giftcard:amountMaxValue');
}

export const giftCardRules = {
  name: {
    required,
    maxLength: atMost(128),
    validate: value => multipleValidation(value, ['alphaNumericWithDiacritics']),
  },
  message: lengthRules(3, 250),
  amount: {required, validate: checkAmount},
} satisfies Record<string, FormRuleSet>;

/**
 * Takes a function so that the first address is read at validation time, not when the rule is
 * created. The comparison is exact, so a difference in letter case counts as a mismatch.
 */
export const repeatedEmailRules = (readEmail: () => string): FormRuleSet => ({
  required,
  maxLength: atMost(255),
  validate: value => value === readEmail() || t('giftcard:emailsNotEquals'),
});

export type GiftCardItem = ReturnType<typeof giftCardItem>;

/** The cart line of a gift card. `presetValue` replaces the typed amount. */
export function giftCardItem(values: GiftCardValues, presetValue?: number) {
  const value = presetValue ?? Number(values.amount);
  return {
    sku: GIFT_CARD_SKU,
    quantity: 1,
    seller_id: OWN_SELLER_ID,
    gift_card: value,
    additional_data: {
      gift_card: {
        theme: 'standard',
        from_name: values.buyerName,
        message: values.buyerMessage,
        to_name: values.receiverName,
        to_email: values.receiverEmail,
        value,
      },
    },
  };
}
