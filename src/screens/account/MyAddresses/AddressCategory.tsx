import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card/Card';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {AddressCard} from './AddressCard';
import {groupTitles, MyAddressType} from './addressGroups';

interface AddressCategoryProps {
  type: MyAddressType;
  addresses: CustomerAddress[];
  /** Whether there are addresses that aren't a default. */
  hasOthers: boolean;
  onAdd: () => void;
  onEdit: (address: CustomerAddress) => void;
  onDelete: (address: CustomerAddress) => void;
}

/** A group of saved addresses. The last one has the button to add an address. */
export function AddressCategory({type, addresses, hasOthers, onAdd, ...actions}: AddressCategoryProps) {
  const isLast = type === MyAddressType.Other;
  return (
    <View testID={`MyAddresses/${type}`} style={styles.group}>
      <Text variant="title" accessibilityRole="header">
        {groupTitles[type]}
      </Text>
      {isLast && <AddLink onPress={onAdd} />}
      {addresses.map(address => (
        <AddressCard key={address.id} address={address} addressType={type} {...actions} />
      ))}
      {addresses.length === 0 && !isLast && (
        <Card containerStyle={styles.empty}>
          <Text variant="body" style={styles.emptyText}>
            {hasOthers
              ? t('myAccount:myAddresses:emptyAddressesStandard')
              : t('myAccount:myAddresses:addNewAddress')}
          </Text>
        </Card>
      )}
    </View>
  );
}

function AddLink({onPress}: {onPress: () => void}) {
  const {colors} = useTheme();
  return (
    <Touchable testID="MyAddresses/Add" onPress={onPress} style={styles.link}>
      <VMIconFont name="plus" size={20} color={colors.primaryColor} />
      <Text variant="label" tone="primary">
        {t('myAccount:myAddresses:addNewAddress')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  group: {gap: DEFAULT_SIZE},
  link: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: SMALL_SIZE, minHeight: 32},
  empty: {paddingHorizontal: DEFAULT_SIZE},
  emptyText: {fontStyle: 'italic'},
});
