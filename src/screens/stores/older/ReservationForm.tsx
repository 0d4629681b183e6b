/*
 * Collects the contact data for a reservation and sends it together with the drafted product and
 * store. The draft comes from the route or the Redux state, and the fields start from the
 * customer's profile or from the guest's stored e-mail. Guests also see a notice, their e-mail,
 * the terms and the newsletter choice. On submit, useReserve sends the request and opens the
 * confirmation, while useSignInAgain leads back to the sign-in when it is no longer known who
 * reserves.
 */
import {useFormState} from 'react-hook-form';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {FormScrollView} from '@/components/form/FormScrollView';
import {FormTextField} from '@/components/form/FormTextField';
import {useAppForm} from '@/components/form/useAppForm';
import {useFormRules} from '@/components/form/useFormRules';
import {Screen} from '@/components/Screen/Screen';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMMenuItem} from '@/components/VMMenuItem/VMMenuItem';
import {VMNewsletterCheckbox} from '@/components/VMNewsletterCheckbox/VMNewsletterCheckbox';
import {VMTermsCheckbox} from '@/components/VMTermsCheckbox/VMTermsCheckbox';
import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {whileLoading} from '@/features/requests/whileLoading';
import {EmailField} from '@/features/session/form/EmailField';
import {useStores} from '@/features/stores/useStores';
import {t} from '@/i18n';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {getAuthInfoState, getReservationInfo} from '@/state/selectors';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {useReservationDraft} from './useReservationDraft';
import {useReserve} from './useReserve';
import {useSignInAgain} from './useSignInAgain';

/**
 * Serves as the defaults and as the base of the prefilled values, so each field has a defined
 * value even where neither the profile nor the state supplies one.
 */
const EMPTY = {
  lastName: '',
  firstName: '',
  mobile: '',
  email: '',
  termsAndConditions: false,
  subscribe_newsletter: false,
};

/**
 * A name is the form field, a part of the translation keys and the start of the testID at once, so
 * renaming one touches all three. The rules entry is separate: mobile is checked by phoneNumber.
 * The const assertion keeps the names literal, which lets them index the rules and the form's
 * fields.
 */
const TEXT_FIELDS = [
  {name: 'lastName', rules: 'lastName', textContentType: 'familyName', autoComplete: 'family-name'},
  {name: 'firstName', rules: 'firstName', textContentType: 'givenName', autoComplete: 'given-name'},
  {
    name: 'mobile',
    rules: 'phoneNumber',
    textContentType: 'telephoneNumber',
    autoComplete: 'tel',
    keyboardType: 'phone-pad',
  },
] as const;

/** The reservation form: the customer's contact data, and the store. */
export function ReservationForm() {
  const {roles} = useTheme();
  const insets = useSafeAreaInsets();
  const draft = useReservationDraft();
  const {data: stores} = useStores();
  // Decides between the two variants of the form: what is prefilled, which fields appear and which
  // e-mail is sent.
  const customer = useSelector(getAuthInfoState)?.customer;
  const {customer_email} = useSelector(getReservationInfo);
  const rules = useFormRules();
  const {send, isBusy} = useReserve();
  // A customer's e-mail stays empty here, because submit takes it from the session. Missing parts
  // of the profile become empty strings, which the shopper can fill in.
  const form = useAppForm({
    defaultValues: EMPTY,
    values: customer
      ? {
          ...EMPTY,
          lastName: customer.last_name ?? '',
          firstName: customer.first_name ?? '',
          mobile: customer.telephone ?? '',
        }
      : {...EMPTY, email: customer_email},
  });
  const {control} = form;
  // Reading isValid through useFormState subscribes to it, so the send button follows the rules
  // while the shopper types.
  const {isValid} = useFormState({control});
  useSignInAgain(draft);
  // Undefined while the stores load or when no id matches, and the heading then has no name to
  // show. With a store found, an empty meta_title gives way to the name: '' and 'Unirii' show
  // Unirii.
  const store = stores?.find(({id}) => id === draft.store_location_id);

  // handleSubmit calls this only when the rules are met. Otherwise nothing is sent and the fields
  // get their errors.
  const submit = form.handleSubmit(({lastName, firstName, mobile, email, subscribe_newsletter}) =>
    whileLoading(async () => {
      // The contact data is added to the draft, which brings the product and the store. The
      // session's e-mail goes before the one in the form. For a customer the last spread is of
      // false and adds no key, so the newsletter choice is left out altogether.
      await send({
        ...draft,
        customer_email: customer?.email ?? email,
        customer_firstname: firstName,
        customer_lastname: lastName,
        customer_phone: mobile,
        ...(!customer && {reservation_subscribe_newsletter: subscribe_newsletter}),
      });
    }),
  );

  // A draft with a resealed_code offers no change of store, as that unit stands in one store only.
  // Another store is chosen on its own screen, which gets the product but not what was typed here.
  return (
    <Screen title={t('reserveToStore:reservationForm:title')} headerProps={{showSearchIcon: false}}>
      <FormScrollView control={control} contentContainerStyle={styles.content}>
        <Text variant="heading" style={styles.part}>
          {t('reserveToStore:reservationForm:storeName', {storeName: store?.meta_title || store?.name})}
        </Text>
        {!draft.resealed_code && (
          <VMMenuItem
            title={t('reserveToStore:reservationForm:changeStore')}
            style={styles.part}
            onPress={() =>
              navigateTo(ScreenRoutes.SelectStoreScreen, {
                product_sku: draft.product_sku,
                resealed_code: draft.resealed_code,
              })
            }
          />
        )}
        {!customer && (
          <VMWarningCard
            showIcon={false}
            message={t('reserveToStore:reservationForm:guestInfo')}
            style={styles.card}
          />
        )}
        {TEXT_FIELDS.map(({name, rules: ruleName, ...field}) => (
          <FormTextField
            key={name}
            required
            control={control}
            name={name}
            rules={rules[ruleName]}
            labelText={t(`register:formStrings:${name}:label`)}
            placeholderText={t(`register:formStrings:${name}:placeholder`)}
            testID={`${name}Field`}
            {...field}
          />
        ))}
        {!customer && (
          <>
            <EmailField
              disabled
              control={control}
              name="email"
              rules={rules.email}
              inputStyle={{color: roles.faintText}}
            />
            <VMTermsCheckbox form={form} />
            <VMNewsletterCheckbox form={form} />
          </>
        )}
      </FormScrollView>
      <VMBottomActionArea
        insets={insets}
        primaryButton={t('misc:send')}
        isPrimaryButtonDisabled={!isValid || isBusy}
        onPressPrimaryButton={() => void submit()}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {padding: MEDIUM_SIZE},
  part: {marginBottom: MEDIUM_SIZE},
  card: {marginTop: 0, marginHorizontal: 0, marginBottom: MEDIUM_SIZE},
});
