import {lengthRules} from '@/components/form/rules';
import {t} from '@/i18n';

export const titleRules = lengthRules(3, 150);

/** Properties of the text field that the forms for new and for published reviews have. */
export const contentField = {
  required: true,
  multiline: true,
  autoCapitalize: 'sentences',
  name: 'reviewContent',
  rules: lengthRules(30, 3000),
  labelText: t('product:addReviewFormStrings:reviewContent:label'),
  subtitle: t('product:addReviewFormStrings:reviewContent:subTitle'),
  placeholderText: t('product:addReviewFormStrings:reviewContent:placeholder'),
} as const;
