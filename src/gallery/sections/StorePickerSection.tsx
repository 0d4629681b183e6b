import {useState} from 'react';
import {View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {ProductReservationStock} from '@/features/stores/ProductReservationStock/ProductReservationStock';
import {SelectStore} from '@/features/stores/SelectStore/SelectStore';
import {SelectStoreSheet} from '@/features/stores/SelectStore/SelectStoreSheet';
import {useStores} from '@/features/stores/useStores';
import {useUserLocation} from '@/features/stores/useUserLocation';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';
import type {Store} from '@/models/stores';

export function StorePickerSection() {
  const {data: stores = []} = useStores();
  const userLocation = useUserLocation();
  const [isOpen, setIsOpen] = useState(false);
  const [store, setStore] = useState<Store>();

  return (
    <>
      <Section>
        <Example title="SelectStoreSheet, for a choice in a form">
          <VMButton accessabilityLabel="gallery/openStores" onPress={() => setIsOpen(true)}>
            {store?.name ?? 'Alege magazinul'}
          </VMButton>
          <SelectStoreSheet
            isOpen={isOpen}
            stores={stores}
            userLocation={userLocation}
            selectedStore={store}
            onSelect={setStore}
            onClose={() => setIsOpen(false)}
          />
        </Example>
      </Section>
      <Example title="ProductReservationStock">
        <ProductReservationStock
          productSku="MSR1001"
          reservationAvailability
          onButtonPress={() => undefined}
        />
      </Example>
      <Example title="SelectStore, as part of a page">
        <View style={{height: 700}}>
          <SelectStore
            inPopup={false}
            withoutSelect
            withFavoriteButton
            stores={stores}
            userLocation={userLocation}
          />
        </View>
      </Example>
    </>
  );
}
