import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CardFrame} from '@/components/Card/CardFrame';
import {FormScrollView} from '@/components/form/FormScrollView';
import {Screen} from '@/components/Screen/Screen';
import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import {AccountActions} from './AccountActions';
import {PhoneNumber} from './PhoneNumber';
import {ProfileFields} from './ProfileFields';
import {TwoSteps} from './TwoSteps';
import {useProfileForm} from './useProfileForm';

/** The customer's name, e-mail and phone number, with buttons to change the password and to delete the account. */
export function MyAccountInformation() {
  const insets = useSafeAreaInsets();
  const {form, customer, hasSmsValidation, isPhoneValidated, isSaving, save} = useProfileForm();

  return (
    <Screen title={t('myAccount:information:title')} headerProps={{showSearchIcon: false}} hidesTabBar>
      <FormScrollView control={form.control} bounces={false} fieldsStyle={styles.parts}>
        <CardFrame style={styles.fields}>
          <ProfileFields form={form} hasPhone={!hasSmsValidation} />
          {hasSmsValidation && (
            <PhoneNumber telephone={customer?.telephone ?? ''} isValidated={isPhoneValidated} />
          )}
          <TwoSteps control={form.control} isPhoneValidated={isPhoneValidated} />
        </CardFrame>
        <AccountActions />
      </FormScrollView>
      <View>
        <VMBottomActionAreaWithLoader
          isFlat
          insets={insets}
          primaryButton={t('myAccount:information:saveButton')}
          primaryButtonAccessibilityLabel="Profile/Save"
          onPressPrimaryButton={save}
          loading={isSaving}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  parts: {gap: MEDIUM_SIZE, padding: DEFAULT_SIZE},
  fields: {padding: DEFAULT_SIZE},
});
