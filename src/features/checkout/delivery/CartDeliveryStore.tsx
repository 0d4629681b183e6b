import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {VMButton} from '@/components/VMButton/VMButton';
import {SelectStoreSheet} from '@/features/stores/SelectStore/SelectStoreSheet';
import {prefetchStores} from '@/features/stores/useStores';
import {t} from '@/i18n';
import type {Store} from '@/models/stores';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getCartInfoState} from '@/state/selectors';
import {textVariants} from '@/theme/textVariants';
import {useTheme} from '@/theme/useTheme';

import {ChosenStore} from './ChosenStore';
import {storeNumberOfCart} from './deliveryOffers';
import {SlideIn} from './SlideIn';
import {usePositionOnDemand} from './usePositionOnDemand';
import {useStoreCandidates} from './useStoreCandidates';

/** Delay of the sheet in ms, so that the card below it is seen first. */
const PICKER_DELAY = 400;

const noStores: Store[] = [];

interface CartDeliveryStoreProps {
  type: 'ship_to_store' | 'reservation';
  selectedStore: Store | null;
  onSelectedStore: (store: Store) => void;
  /** Preselects the cart's store, else the favourite one. If neither is available, opens the store picker. */
  preselects?: boolean;
}

/** The pickup store of the order. */
export function CartDeliveryStore({
  type,
  selectedStore,
  onSelectedStore,
  preselects = true,
}: CartDeliveryStoreProps) {
  const {colors, roles} = useTheme();
  const {favoriteStore} = useGeneralState();
  const {cart} = useSelector(getCartInfoState);
  const candidates = useStoreCandidates(type);
  const {position, isAwaited, askForPosition} = usePositionOnDemand();
  const [isPickerOpen, setIsPickerOpen] = useState(false);

  const openPicker = () => {
    setIsPickerOpen(true);
    if (!candidates) {
      void prefetchStores();
    }
    askForPosition();
  };

  const preselect = useEffectEvent(() => {
    if (!preselects || selectedStore || !candidates?.length) {
      return undefined;
    }
    // The list of stores may arrive after the checkout has opened, so the cart's store is looked up again.
    const ofCart = storeNumberOfCart(cart, type);
    const known =
      candidates.find(({erp_id}) => String(erp_id) === ofCart) ??
      candidates.find(({id}) => id === favoriteStore?.storeId);
    if (known) {
      onSelectedStore(known);
      return undefined;
    }
    return setTimeout(openPicker, PICKER_DELAY);
  });
  const areKnown = candidates !== undefined;
  useEffect(() => {
    const opening = areKnown ? preselect() : undefined;
    return () => clearTimeout(opening);
  }, [areKnown]);

  return (
    <View style={styles.parts}>
      <SlideIn>
        <View style={[styles.part, {borderTopColor: roles.divider}]}>
          <ChosenStore
            store={selectedStore}
            isFavorite={selectedStore !== null && selectedStore.id === favoriteStore?.storeId}
          />
          <View style={[styles.part, {borderTopColor: roles.divider}]}>
            <VMButton
              addressCardBtn
              accessabilityLabel="Delivery/ChooseStore"
              buttonStyle={styles.button}
              buttonTextStyle={[textVariants.label, {color: colors.primaryColor}]}
              onPress={openPicker}
            >
              {selectedStore ? t('basket:chooseStore:ctaChange') : t('basket:chooseStore:ctaChoose')}
            </VMButton>
          </View>
        </View>
      </SlideIn>
      <SelectStoreSheet
        isOpen={isPickerOpen}
        onClose={() => setIsPickerOpen(false)}
        // The picker waits for the position, which determines its initial county.
        stores={isAwaited ? noStores : (candidates ?? noStores)}
        userLocation={position}
        selectedStore={selectedStore ?? undefined}
        onSelect={onSelectedStore}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  parts: {overflow: 'hidden'},
  part: {borderTopWidth: 1},
  button: {minHeight: 48, paddingVertical: 6, backgroundColor: 'transparent', borderColor: 'transparent'},
});
