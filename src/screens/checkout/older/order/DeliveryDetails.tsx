import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {fullName, placeText} from '@/features/addresses/addressTexts';
import {ChosenStore} from '@/features/checkout/delivery/ChosenStore';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {getStoresInfoState} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** The store, or the delivery address with its recipient. */
export function DeliveryDetails({address}: {address: CustomerAddress}) {
  const stores = useSelector(getStoresInfoState);
  const {store_location_id: storeId, company, telephone} = address;
  if (storeId) {
    return (
      <View style={styles.store}>
        <Text variant="label" style={styles.heading}>
          {t('basket:checkout:deliverInStore')}
        </Text>
        <ChosenStore store={stores.find(({erp_id}) => String(erp_id) === String(storeId))} />
      </View>
    );
  }
  return (
    <View style={styles.address}>
      <Text variant="label">{company || t('basket:checkout:myAddress')}</Text>
      <Text variant="body" testID="AddressPreview/PersonalData">
        {[fullName(address), telephone].filter(Boolean).join(' - ')}
      </Text>
      <Text variant="body" testID="AddressPreview/AddressData">
        {placeText({...address, country_code: undefined})}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  store: {paddingTop: DEFAULT_SIZE},
  heading: {paddingHorizontal: DEFAULT_SIZE},
  address: {gap: 4, padding: DEFAULT_SIZE},
});
