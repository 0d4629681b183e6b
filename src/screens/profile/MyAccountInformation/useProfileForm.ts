import {useSelector} from 'react-redux';

import {useAppForm} from '@/components/form/useAppForm';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useFeatureFlag} from '@/config/featureFlags';
import {useChange} from '@/features/requests/useChange';
import {useRequest} from '@/features/requests/useRequest';
import {changeCustomer} from '@/features/session/changeCustomer';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {getAuthInfoState} from '@/state/selectors';

import {
  findProfile,
  type ProfileForm,
  profileOf,
  profileToSend,
  refreshProfile,
  saveProfile,
} from './profile';

export function useProfileForm() {
  const navigation = useAppNavigation();
  const addMessage = useAddMessage();
  const customer = useSelector(getAuthInfoState)?.customer;
  const hasSmsValidation = useFeatureFlag().getFeatureFlagValue('smsVerification');
  useRequest(['profile'], refreshProfile);
  const form = useAppForm<ProfileForm>({
    mode: 'all',
    defaultValues: profileOf(),
    values: customer && profileOf(customer),
  });

  const {send, isBusy} = useChange(saveProfile, {
    onDone: (message, {email: _unconfirmed, ...saved}) => {
      // The new e-mail counts once its link has been opened.
      changeCustomer(customer?.id, saved);
      if (navigation.isFocused()) {
        navigation.goBack();
      }
      addMessage(message || t('myAccount:successMessage'), 'success');
    },
    findAnswer: sent => findProfile(sent, customer),
  });

  return {
    form,
    customer,
    hasSmsValidation,
    isPhoneValidated: Boolean(customer?.telephone && customer.is_telephone_validated),
    isSaving: isBusy,
    save: form.handleSubmit(async values => {
      await send(profileToSend(values, !hasSmsValidation));
    }),
  };
}
