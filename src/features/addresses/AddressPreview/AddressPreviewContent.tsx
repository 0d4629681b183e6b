import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import type {CustomerAddress} from '@/models/customer';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {fiscalCodeText, fullName, isCompanyAddress, ownerText, placeText} from '../addressTexts';
import {AddressPreviewTestIds} from './testIds';

interface AddressPreviewContentProps {
  selectedAddress: CustomerAddress;
  fromBilling?: boolean;
  /** Shows a pencil. */
  onEditAddress?: () => void;
}

/** Whose address it is, and where. */
export function AddressPreviewContent({
  selectedAddress,
  fromBilling = false,
  onEditAddress,
}: AddressPreviewContentProps) {
  const {colors, roles} = useTheme();
  const {cart} = useSelector(getCartInfoState);
  const {first_name, last_name, telephone} = selectedAddress;
  const name = fullName({
    first_name: first_name || cart?.first_name,
    last_name: last_name || cart?.last_name,
  });
  const person = [name, !fromBilling && telephone].filter(Boolean).join(' - ');
  const isBilledCompany = fromBilling && isCompanyAddress(selectedAddress);

  return (
    <View style={styles.content}>
      <View style={styles.texts}>
        <Text variant="label" testID={AddressPreviewTestIds.CustomerType} style={{color: roles.success}}>
          {ownerText(selectedAddress)}
        </Text>
        <Text variant="body" testID={AddressPreviewTestIds.FullAddress}>
          {isBilledCompany ? fiscalCodeText(selectedAddress) : person}
          {'\n'}
          {placeText(selectedAddress)}
        </Text>
      </View>
      {onEditAddress && (
        <VMIconFont
          name="edit"
          size={25}
          color={colors.primaryColor}
          label="Modifica adresa"
          onPress={onEditAddress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: {flexDirection: 'row', alignItems: 'flex-start', gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  texts: {flex: 1, gap: 4},
});
