import {useFormState} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {atLeast} from '@/components/form/rules';
import {useAppForm} from '@/components/form/useAppForm';
import {useFormRules} from '@/components/form/useFormRules';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {useChange} from '@/features/requests/useChange';
import {whileLoading} from '@/features/requests/whileLoading';
import {changeCustomer} from '@/features/session/changeCustomer';
import {EmailField} from '@/features/session/form/EmailField';
import {FormScreen} from '@/features/session/form/FormScreen';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {getAuthInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

const leaveNewsletter = async (email: string) => {
  const body = {email, action: 'unsubscribe', source: 'site_unsubscribe_page'};
  return (await orvikAxiosInstance.post<{status?: string}>('customer-management/newsletter', body)).data;
};

const openHome = () => {
  navigateTo(ScreenRoutes.Home);
  return true;
};

/** Takes an e-mail address off the newsletter, for guests too. Opened by a link of the newsletter. */
export function UnsubscribedScreen() {
  const insets = useSafeAreaInsets();
  const addMessage = useAddMessage();
  const customer = useSelector(getAuthInfoState)?.customer;
  const {control, handleSubmit} = useAppForm({defaultValues: {email: ''}});
  const {isValid} = useFormState({control});
  const emailRules = {...useFormRules('email'), minLength: atLeast(5)};

  const {send} = useChange(leaveNewsletter, {
    failure: t('unsubscribedNewsletter:errorMessage'),
    onDone: ({status}, email) => {
      if (status !== 'success') {
        addMessage(t('unsubscribedNewsletter:errorMessage'), 'error');
        return;
      }
      if (email === customer?.email) {
        changeCustomer(customer.id, {subscriptions: false});
      }
      addMessage(
        t('unsubscribedNewsletter:successMessage'),
        'success',
        undefined,
        undefined,
        () => void openHome(),
      );
    },
  });
  const submit = handleSubmit(({email}) => whileLoading(async () => void (await send(email))));

  return (
    <>
      <FormScreen onBack={openHome} contentContainerStyle={styles.content}>
        <View style={styles.picture}>
          <Icons.EmptyFavorite />
        </View>
        <Text variant="headline" accessibilityRole="header" aria-level={1} style={styles.title}>
          {t('unsubscribedNewsletter:title')}
        </Text>
        <EmailField
          control={control}
          name="email"
          rules={emailRules}
          returnKeyType="send"
          onSubmitEditing={submit}
        />
      </FormScreen>
      <VMBottomActionArea
        isFlat
        insets={insets}
        primaryButton={t('unsubscribedNewsletter:buttons:confirm')}
        primaryButtonAccessibilityLabel="Newsletter/Leave"
        isPrimaryButtonDisabled={!isValid}
        onPressPrimaryButton={submit}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: {paddingTop: MEDIUM_SIZE},
  picture: {alignItems: 'center'},
  title: {marginVertical: DEFAULT_SIZE, textAlign: 'center'},
});
