import {Image, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {iconsNames} from '@/brands/iconsNames';
import {FormScrollView} from '@/components/form/FormScrollView';
import {FormTextField} from '@/components/form/FormTextField';
import {required} from '@/components/form/rules';
import {useAppForm} from '@/components/form/useAppForm';
import {useFormRules} from '@/components/form/useFormRules';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {Screen} from '@/components/Screen/Screen';
import {VMButton} from '@/components/VMButton/VMButton';
import {buildSettings} from '@/config/buildSettings';
import {contactFields, EMPTY_VALUES, useCustomerValues} from '@/features/contact/contactFields';
import {TermsTick} from '@/features/contact/TermsTick';
import {incidentOf, useIncident} from '@/features/contact/useIncident';
import {EmailField} from '@/features/session/form/EmailField';
import type {TeleSalesConfig} from '@/models/content';
import {getTeleSalesInfoConfig} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {Introduction} from './Introduction';

/** How the customer service files these requests. */
const DEFAULT: TeleSalesConfig = {
  InteractionChannel: buildSettings.TELESALES_CHANNEL,
  InteractionType: buildSettings.TELESALES_TYPE,
  InteractionMotive: buildSettings.TELESALES_MOTIVE,
  origin: 'telesales',
};

const ROOM_BELOW = 40;

const phone = {...contactFields.phone, rules: {...contactFields.phone.rules, required}};

/** Asks to be called by the phone sales. */
export function TeleSalesScreen() {
  const {roles} = useTheme();
  const {bottom} = useSafeAreaInsets();
  const addMessage = useAddMessage();
  const emailRules = useFormRules('email');
  const config = useSelector(getTeleSalesInfoConfig) ?? DEFAULT;
  const form = useAppForm({defaultValues: EMPTY_VALUES, values: useCustomerValues()});
  const {control} = form;
  const {isValid} = form.formState;

  const {sendIncident, isSending} = useIncident(() => form.reset(EMPTY_VALUES, {keepDirtyValues: false}));
  const submitForm = (values: typeof EMPTY_VALUES) => {
    const incident = incidentOf(values);
    const {StoreId, StoreName} = incident;
    sendIncident({
      ...incident,
      Subject: 'Telesales',
      ...config,
      // Not configurable by the shop's settings.
      InteractionSubmotive: null,
      StoreId,
      StoreName,
    });
  };
  const errorForm = () => {
    if (!form.getValues('terms')) {
      addMessage('Va rugam sa acceptati termenii si conditiile.', 'error');
    }
  };

  return (
    <Screen hidesTabBar title="Vanzari telefonice" headerProps={{showSearchIcon: false}} testID="TeleSales">
      <FormScrollView control={control}>
        <Image source={iconsNames.telesalesBanner} resizeMode="cover" style={styles.banner} />
        <Introduction />
        <View style={[styles.panel, {backgroundColor: roles.surface, paddingBottom: bottom + ROOM_BELOW}]}>
          <Text variant="heading" accessibilityRole="header" style={styles.heading}>
            Formular de contact
          </Text>
          <FormTextField required control={control} {...contactFields.fullName} />
          <EmailField control={control} name="email" rules={emailRules} labelText="Introdu adresa de email" />
          <FormTextField required control={control} {...phone} />
          <FormTextField required control={control} {...contactFields.message} labelText="Detalii:" />
          <TermsTick hidesError control={control} onToggle={() => void form.trigger()} />
          <VMButton
            size="medium"
            disabled={!isValid || isSending}
            buttonStyle={styles.button}
            accessabilityLabel="TeleSales/Send"
            onPress={() => void form.handleSubmit(submitForm, errorForm)()}
          >
            Trimite
          </VMButton>
        </View>
      </FormScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  banner: {width: '100%', height: 'auto', aspectRatio: 390 / 180},
  panel: {padding: DEFAULT_SIZE},
  heading: {marginBottom: DEFAULT_SIZE},
  button: {marginTop: DEFAULT_SIZE},
});
