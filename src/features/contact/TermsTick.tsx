import {type Control, Controller} from 'react-hook-form';

import {LabelledCheckbox} from '@/components/form/LabelledCheckbox';
import {given} from '@/components/form/rules';
import {TextLink} from '@/components/TextLink/TextLink';
import {t} from '@/i18n';
import {brandWord} from '@/i18n/editionWords';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {fonts} from '@/theme/fonts';
import {useTheme} from '@/theme/useTheme';

import type {IncidentValues} from './useIncident';

interface TermsTickProps {
  control: Control<IncidentValues & {terms: boolean}>;
  hasError?: boolean;
  /** Called after each press. */
  onPress?: () => void;
}

/** The agreement to the terms of use, without which no request is sent. */
export function TermsTick({control, hasError = true, onPress}: TermsTickProps) {
  const {colors} = useTheme();
  const terms = t('register:termsAndConditions');
  const rest = `de utilizare a platformei ${brandWord}.`;
  return (
    <Controller
      control={control}
      name="terms"
      rules={{validate: given}}
      render={({field: {value, onChange}, fieldState: {error}}) => (
        <LabelledCheckbox
          label={`Sunt de acord cu ${terms} ${rest}`}
          checked={value}
          error={hasError ? error?.message : undefined}
          testID="acceptTermsButton"
          onPress={() => {
            onChange(!value);
            onPress?.();
          }}
        >
          Sunt de acord cu{' '}
          <TextLink
            testID="termsLink"
            onPress={() => navigateTo(ScreenRoutes.TermsAndConditions)}
            style={{fontFamily: fonts.boldFont, color: colors.callToAction}}
          >
            {terms}
          </TextLink>{' '}
          {rest}
        </LabelledCheckbox>
      )}
    />
  );
}
