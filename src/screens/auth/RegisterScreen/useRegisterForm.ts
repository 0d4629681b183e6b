/*
 * Holds the state of the registration form and carries a submission through to the next screen. A
 * valid form gets its phone number prepared, then the registration is sent together with a check
 * whether the e-mail was still free. If the answer is lost, a second check decides whether the
 * account was created after all. On success the credentials are kept first, then the success
 * screen opens, and the sign-up is reported last.
 */
import {useState} from 'react';

import {useAppForm} from '@/components/form/useAppForm';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useFeatureFlag} from '@/config/featureFlags';
import {useChange} from '@/features/requests/useChange';
import {whileLoading} from '@/features/requests/whileLoading';
import {hasAccount} from '@/features/session/accountCheck';
import {keepCredentials} from '@/features/session/quickSignIn';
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

interface Registration {
  values: RegistrationForm;
  /**
   * The number as it is sent, which can differ from `values.mobile` when foreign numbers are
   * accepted.
   */
  telephone: string;
  /** Whether the e-mail is known to have had no account before. */
  wasFree: Promise<boolean>;
}

export function useRegisterForm() {
  const navigation = useAppNavigation();
  const addMessage = useAddMessage();
  const {commonEventParams} = useFirebaseEvents();
  const isInternational = useFeatureFlag().getFeatureFlagValue('abroadDelivery');
  const [country, setCountry] = useState(defaultCountry);
  const form = useAppForm<RegistrationForm>({defaultValues: emptyRegistration});

  const report = ({id, email, telephone}: NewCustomer) => {
    // Not awaited: a failure is logged, and the other two reports go out regardless.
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
    // An account found by `findAnswer` comes without customer data, so there is no ID to report
    // and tracking is skipped. The navigation above has happened by then.
    if (customer?.id) {
      report(customer);
    }
  };

  const {send} = useChange(
    async ({values, telephone}: Registration) => (await register(values, telephone, country)).data,
    {
      // Has three outcomes. Without an account the registration didn't arrive, so the result is
      // null. With an account that was free before, it counts as created by this registration.
      // With an account that may have existed earlier, it throws, because success would be claimed
      // for someone else's registration or an older one.
      findAnswer: async ({values, wasFree}): Promise<{customer?: NewCustomer} | null> => {
        if (!(await hasAccount(values.email))) {
          return null;
        }
        if (!(await wasFree)) {
          throw new Error('The account may be older than this registration');
        }
        // Stands for success without details: `finish` then gets `undefined` as its customer.
        return {};
      },
      onDone: (answer, {values}) => void finish(values, answer?.customer),
    },
  );

  const submit = async (values: RegistrationForm) => {
    // Without the flag the number is sent just as typed. With it, '0722 000 111' and Romania give
    // '+40722000111', and a falsy result ends in the message below, with no request.
    const telephone = isInternational ? internationalNumber(values.mobile, country.code) : values.mobile;
    if (telephone) {
      // Sent along with the registration: "no account" can only be older.
      const wasFree = hasAccount(values.email).then(
        isTaken => !isTaken,
        () => false,
      );
      // The promise is handed over unresolved, so the check doesn't delay the registration. If the
      // check fails it yields false, which makes `findAnswer` refuse to assume success.
      await send({values, telephone, wasFree});
    } else {
      addMessage(INVALID_PHONE_NUMBER, 'error');
    }
  };

  return {
    form,
    isInternational,
    country,
    setCountry,
    submit: form.handleSubmit(values => whileLoading(() => submit(values))),
  };
}
