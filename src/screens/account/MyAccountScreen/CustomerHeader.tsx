import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {Touchable} from '@/components/Touchable/Touchable';
import {useFeatureFlag} from '@/config/featureFlags';
import {AccountAvatar} from '@/features/session/AccountAvatar';
import {isPhoneSalesAgent, isStaff} from '@/features/session/staff';
import {t} from '@/i18n';
import type {Customer} from '@/models/customer';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface CustomerHeaderProps {
  customer: Customer;
  onPresentQRcode: () => void;
}

export function CustomerHeader({customer, onPresentQRcode}: CustomerHeaderProps) {
  const {roles} = useTheme();
  const {first_name, last_name, email, sales_consultant_id, store_id} = customer;
  const isConsultant = Boolean(sales_consultant_id);
  const name = [first_name, last_name].filter(Boolean).join(' ');
  const [title, detail] = isConsultant
    ? ['Modul Pay in Store', `Id Consultant: ${sales_consultant_id}`]
    : [name || email, name && email];
  return (
    <View style={styles.row}>
      <AccountAvatar customer={customer} side={60} fontSize={26} logoSide={40} style={styles.avatar} />
      <View style={styles.texts}>
        {isPhoneSalesAgent(customer) && (
          <Text variant="caption" tone="primary">
            Consultant Telesales
          </Text>
        )}
        <Text variant="heading" accessibilityRole="header" numberOfLines={1} testID="Account/Customer">
          {title}
        </Text>
        {!!detail && (
          <Text variant="body" numberOfLines={1}>
            {detail}
          </Text>
        )}
        {isConsultant && !!store_id && <Text variant="body">Id Magazin: {store_id}</Text>}
        {!isConsultant && (
          <Phone telephone={customer.telephone} isValidated={Boolean(customer.is_telephone_validated)} />
        )}
      </View>
      {!isStaff(customer) && (
        <Touchable label="Arata codul de client" testID="Account/ClientCode" onPress={onPresentQRcode}>
          <Icons.MyAccountQRButton width={60} height={60} fill={roles.text} />
        </Touchable>
      )}
    </View>
  );
}

/** "0722 123 456 (validat)". */
function Phone({telephone, isValidated}: {telephone?: string; isValidated: boolean}) {
  const {getFeatureFlagValue} = useFeatureFlag();
  return telephone ? (
    <Text variant="body">
      {[telephone.slice(0, 4), telephone.slice(4, 7), telephone.slice(7)].join(' ')}{' '}
      {getFeatureFlagValue('smsVerification') && (
        <Text tone={isValidated ? 'success' : 'primary'}>
          {t(isValidated ? 'phoneValidation:validated' : 'phoneValidation:invalid')}
        </Text>
      )}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SIZE},
  avatar: {borderRadius: 10},
  texts: {flex: 1},
});
