import {VMTextInput, type VMTextInputProps} from '@/components/VMTextInput/VMTextInput';
import {t} from '@/i18n';

/** Takes the code of an SMS. The system offers it as soon as the message is there. */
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
