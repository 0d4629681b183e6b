import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {useFeatureFlag} from '@/config/featureFlags';
import {AddressFormSheet} from '@/features/addresses/AddressForm/AddressFormSheet';
import {useMyAddresses} from '@/features/addresses/useMyAddresses';
import {useRegions} from '@/features/stores/useRegions';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {DEFAULT_SIZE, LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import {AddressCategory} from './AddressCategory';
import {getMyAddressMap, MyAddressType} from './addressGroups';
import {SkeletonMyAddresses} from './SkeletonMyAddresses';

/** The saved addresses, grouped into the default ones and the others. */
export function MyAddresses() {
  const {bottom} = useSafeAreaInsets();
  const addMessage = useAddMessage();
  const deliversAbroad = useFeatureFlag().getFeatureFlagValue('abroadDelivery');
  const {addresses, loading, hasFailed, getAddressData, isDeleting, onDelete} = useMyAddresses();
  const [isFormOpen, setIsFormOpen] = useState(false);
  /** The address being edited; undefined for a new one. */
  const [selectedAddress, setSelectedAddress] = useState<CustomerAddress>();
  // Prefetches the counties for the form.
  useRegions();

  const openForm = (address?: CustomerAddress) => {
    setSelectedAddress(address);
    setIsFormOpen(true);
  };
  const askToDelete = (address: CustomerAddress) =>
    isDeleting
      ? addMessage('Stergerea unei adrese este in curs. Te rugam sa incerci din nou mai tarziu.', 'info')
      : addMessage(
          t('myAccount:myAddresses:deleteModalTitle'),
          'confirm',
          t('myAccount:myAddresses:deleteModalButtonDelete'),
          () => void onDelete(address),
        );

  const groups = getMyAddressMap(addresses);

  return (
    <Screen title={t('myAccount:myAddresses:title')} headerProps={{showSearchIcon: false}} hidesTabBar>
      {loading ? (
        <SkeletonMyAddresses />
      ) : hasFailed ? (
        <LoadFailure onRetry={getAddressData} />
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.groups, {paddingBottom: bottom + MEDIUM_SIZE}]}
        >
          {Object.values(MyAddressType).map(type => (
            <AddressCategory
              key={type}
              type={type}
              addresses={groups[type]}
              hasOthers={groups.other.length > 0}
              onAdd={() => openForm()}
              onEdit={openForm}
              onDelete={askToDelete}
            />
          ))}
        </ScrollView>
      )}
      <AddressFormSheet
        isOpen={isFormOpen}
        onClose={() => setIsFormOpen(false)}
        selectedAddress={selectedAddress}
        fromAbroad={deliversAbroad}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({groups: {padding: DEFAULT_SIZE, gap: LARGE_SIZE}});
