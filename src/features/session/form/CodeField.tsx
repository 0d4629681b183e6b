import {VMTextInput, type VMTextInputProps} from '@/components/VMTextInput/VMTextInput';
import {t} from '@/i18n';

/** The field for an SMS code, with the system's autofill. */
export const CodeField = (props: VMTextInputProps) => (
  <VMTextInput
    labelText={t('phoneValidation:smsCode')}
    keyboardType="number-pad"
    textContentType="oneTimeCode"
    autoComplete="one-time-code"
    testID="smsCodeField"
    {...props}
  />
);
