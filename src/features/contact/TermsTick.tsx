/*
 * Ties a required checkbox to the form's `terms` field. The sentence exists twice, as a plain
 * string for the label and as children in which the terms are a link, so a change of wording has
 * to be made in both.
 */
import type {Control} from 'react-hook-form';

import {FormCheckbox} from '@/components/form/FormCheckbox';
import {TermsLink} from '@/components/VMTermsCheckbox/TermsLink';
import {t} from '@/i18n';
import {brandWord} from '@/i18n/editionWords';
import {useTheme} from '@/theme/useTheme';

import type {IncidentValues} from './useIncident';

interface TermsTickProps {
  /**
   * The type admits only forms whose values include `terms` next to those of the incident.
   */
  control: Control<IncidentValues & {terms: boolean}>;
  hidesError?: boolean;
  /** Called after each change. */
  onToggle?: () => void;
}

/** The agreement to the terms of use, without which no request is sent. */
export function TermsTick(props: TermsTickProps) {
  const {colors} = useTheme();
  // The shared end of both versions of the sentence.
  const rest = `de utilizare a platformei ${brandWord}.`;
  return (
    <FormCheckbox
      required
      name="terms"
      label={`Sunt de acord cu ${t('register:termsAndConditions')} ${rest}`}
      testID="acceptTermsButton"
      {...props}
    >
      Sunt de acord cu <TermsLink color={colors.callToAction} testID="termsLink" /> {rest}
    </FormCheckbox>
  );
}
