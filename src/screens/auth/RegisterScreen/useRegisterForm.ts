import {useState} from 'react';

import {useAppForm} from '@/components/form/useAppForm';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useFeatureFlag} from '@/config/featureFlags';
import {useLock} from '@/features/requests/useLock';
import {showFailure} from '@/features/requests/showFailure';
import {whileLoading} from '@/features/requests/whileLoading';
import {keepCredentials} from '@/features/session/quickSignIn';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {analyticsSdk} from '@/platform/analyticsSdk';
import {socialSdk} from '@/platform/socialSdk';
import {logFailure} from '@/state/logFailure';
import {trackSignUp} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';
import {defaultCountry} from '@/utils/defaultCountry';
import {internationalNumber, INVALID_PHONE_NUMBER} from '@/utils/internationalNumber';

import {emptyRegistration, type NewCustomer, register, type RegistrationForm} from './registration';

export function useRegisterForm() {
  const navigation = useAppNavigation();
  const addMessage = useAddMessage();
  const runAlone = useLock();
  const {commonEventParams} = useFirebaseEvents();
  const isInternational = useFeatureFlag().getFeatureFlagValue('abroadDelivery');
  const [country, setCountry] = useState(defaultCountry);
  const form = useAppForm<RegistrationForm>({defaultValues: emptyRegistration});

  const report = ({id, email, telephone}: NewCustomer) => {
    analyticsSdk
      .setUserId(String(id))
      .catch(error => logFailure('Analytics was not told who the customer is', error));
    trackSignUp('email', commonEventParams(undefined, 'my-account'));
    socialSdk.logEvent('CompletedRegistration', {email, phone: telephone, user_id: id});
  };

  const finish = async ({email, password}: RegistrationForm, customer: NewCustomer | undefined) => {
    // The next screen uses them for quick sign-in.
    await keepCredentials({email, password}).catch(error => logFailure('Quick sign-in keeps nothing', error));
    navigation.push(ScreenRoutes.SuccessRegister, {email});
    if (customer?.id) {
      report(customer);
    }
  };

  const send = async (values: RegistrationForm) => {
    const telephone = isInternational ? internationalNumber(values.mobile, country.code) : values.mobile;
    if (!telephone) {
      addMessage(INVALID_PHONE_NUMBER, 'error');
      return;
    }
    await register(values, telephone, country).then(
      ({data}) => finish(values, data?.customer),
      error => showFailure(error, t('myAccount:returnProducts:errorMessage')),
    );
  };

  return {
    form,
    isInternational,
    country,
    setCountry,
    submit: form.handleSubmit(values => runAlone(() => whileLoading(() => send(values)))),
  };
}
