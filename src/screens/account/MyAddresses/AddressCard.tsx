import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {Subject} from '@/components/Touchable/Subject';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {AddressCardButton} from '@/features/addresses/AddressCardButton';
import {fullName, ownerText, placeText} from '@/features/addresses/addressTexts';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {MyAddressType} from './addressGroups';
import {AddressMenu} from './AddressMenu';

interface AddressCardProps {
  address: CustomerAddress;
  addressType: MyAddressType;
  onEdit: (address: CustomerAddress) => void;
  onDelete: (address: CustomerAddress) => void;
}

/** A saved address with its buttons. */
export function AddressCard({address, addressType, onEdit, onDelete}: AddressCardProps) {
  const {colors, roles} = useTheme();
  const isForBilling = addressType === MyAddressType.Billing;
  const phone = isForBilling ? undefined : address.telephone;
  const line = {backgroundColor: roles.divider};

  return (
    <Subject value={placeText(address)}>
      <CardFrame>
        <View style={styles.content}>
          {addressType !== MyAddressType.Other && (
            <VMIconFont
              name="map-pin-filled"
              size={25}
              color={isForBilling ? colors.secondaryColor : colors.primaryColor}
            />
          )}
          <View style={styles.texts}>
            <Text variant="label">{ownerText(address)}</Text>
            <Text variant="body">{[fullName(address), phone].filter(Boolean).join(' - ')}</Text>
            <Text variant="body" tone="muted">
              {placeText(address)}
            </Text>
          </View>
          <AddressMenu address={address} />
        </View>
        <View style={[styles.horizontalLine, line]} />
        <View style={styles.buttons}>
          <AddressCardButton icon="edit" testID="MyAddresses/Edit" onPress={() => onEdit(address)}>
            {t('myAccount:myAddresses:editAddress')}
          </AddressCardButton>
          <View style={[styles.verticalLine, line]} />
          <AddressCardButton icon="delete" testID="MyAddresses/Delete" onPress={() => onDelete(address)}>
            {t('myAccount:myAddresses:deleteAddress')}
          </AddressCardButton>
        </View>
      </CardFrame>
    </Subject>
  );
}

const styles = StyleSheet.create({
  content: {flexDirection: 'row', gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  texts: {flex: 1, gap: 2},
  horizontalLine: {height: 1},
  verticalLine: {width: 1},
  buttons: {flexDirection: 'row'},
});
