import {ScrollView, StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {usePhoneValidation} from './usePhoneValidation';
import {CodeField} from '../form/CodeField';
import {ErrorNotice, TimeNotice} from '../form/Notice';
import {SubmitButton} from '../form/SubmitButton';

const descriptions = {
  orders: 'phoneValidation:ordersDescription',
  checkout: 'phoneValidation:checkoutDescription',
  account: 'phoneValidation:accountDescription',
} as const;

export interface ValidatePhoneNumberModalProps {
  visible: boolean;
  /** Called with true if the number has been validated and saved. */
  onClose: (isValidated?: boolean) => void;
  /** Initial number. */
  telephone: string;
  disabledPhoneInput: boolean;
  /** Selects the description. */
  from?: keyof typeof descriptions;
  /** Selects the title. */
  changeNumber?: boolean;
}

/** Validates the customer's phone number with an SMS code. */
export function ValidatePhoneNumberModal(props: ValidatePhoneNumberModalProps) {
  const {visible, disabledPhoneInput, from = 'account', changeNumber = false} = props;
  const {roles} = useTheme();
  const {phone, code, send, save, close, secondsLeft} = usePhoneValidation(props);

  return (
    <BottomModal white visible={visible} onClose={close}>
      <ScrollView keyboardShouldPersistTaps="handled" bounces={false} contentContainerStyle={styles.content}>
        <Text variant="title" accessibilityRole="header">
          {t(changeNumber ? 'phoneValidation:changeNumber' : 'phoneValidation:validateTitle')}
        </Text>
        <Text variant="body" style={styles.description}>
          {t(descriptions[from])}
        </Text>
        <VMTextInput
          bottomSheetContainer
          required
          labelText={t('register:formStrings:mobile:label')}
          placeholderText={t('register:formStrings:mobile:placeholder')}
          keyboardType="phone-pad"
          textContentType="telephoneNumber"
          autoComplete="tel"
          testID="mobileField"
          disabled={disabledPhoneInput}
          value={phone.text}
          onChange={phone.change}
          {...(phone.isInternational && {
            isPhoneNumber: true,
            currentSelectedCountry: phone.country,
            phonePrefix: phone.country.phone_prefix,
            countryCode: phone.country.code,
            onSelectedCountry: phone.changeCountry,
          })}
        />
        <ErrorNotice html={phone.error} testID="PhoneValidation/PhoneError" />
        <SubmitButton
          accessabilityLabel="PhoneValidation/Send"
          disabled={!send.isEnabled}
          onPress={send.press}
        >
          {send.label}
        </SubmitButton>
        <View style={styles.code}>
          <CodeField
            bottomSheetContainer
            disabled={!code.isEditable}
            labelStyle={!code.isEditable && {color: roles.faintText}}
            value={code.text}
            onChange={code.change}
          />
        </View>
        <ErrorNotice html={code.error} testID="PhoneValidation/CodeError" />
        <TimeNotice secondsLeft={secondsLeft} />
        <View style={styles.buttons}>
          <SubmitButton
            accessabilityLabel="PhoneValidation/Save"
            disabled={!save.isEnabled}
            onPress={save.press}
          >
            Salveaza modificarile
          </SubmitButton>
          <VMButton look="outlined" size="medium" accessabilityLabel="PhoneValidation/Cancel" onPress={close}>
            {t('misc:cancel')}
          </VMButton>
        </View>
      </ScrollView>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: MEDIUM_SIZE},
  description: {marginTop: 5, marginBottom: DEFAULT_SIZE},
  code: {marginTop: MEDIUM_SIZE},
  buttons: {gap: SMALL_SIZE},
});
