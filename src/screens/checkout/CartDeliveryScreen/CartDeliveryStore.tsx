import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {ChosenStore} from '@/features/delivery/ChosenStore';
import {SelectStoreSheet} from '@/features/stores/SelectStore/SelectStoreSheet';
import {t} from '@/i18n';
import type {Store} from '@/models/stores';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {useAppDispatch} from '@/state/storeHooks';
import {getStoresStart} from '@/state/stores/actions';
import {textVariants} from '@/theme/textVariants';
import {useTheme} from '@/theme/useTheme';

import {SlideIn} from './SlideIn';
import {usePositionOnDemand} from './usePositionOnDemand';
import {useStoreCandidates} from './useStoreCandidates';

/** The shopper sees the card before the sheet covers it, in ms. */
const PICKER_DELAY = 400;

const noStores: Store[] = [];

interface CartDeliveryStoreProps {
  type: 'ship_to_store' | 'reservation';
  selectedStore: Store | null;
  onSelectedStore: (store: Store) => void;
}

/** The store that hands over the order. Without one the favourite is taken, and if it can't, the shopper is asked. */
export function CartDeliveryStore({type, selectedStore, onSelectedStore}: CartDeliveryStoreProps) {
  const dispatch = useAppDispatch();
  const {colors, roles} = useTheme();
  const {favoriteStore} = useGeneralState();
  const candidates = useStoreCandidates(type);
  const {position, isAwaited, askForPosition} = usePositionOnDemand();
  const [isPickerOpen, setIsPickerOpen] = useState(false);

  const openPicker = () => {
    setIsPickerOpen(true);
    if (!candidates) {
      dispatch(getStoresStart());
    }
    askForPosition();
  };

  const preselect = useEffectEvent(() => {
    const favorite = candidates?.find(({id}) => id === favoriteStore?.storeId);
    if (selectedStore || !candidates?.length) {
      return undefined;
    }
    if (favorite) {
      onSelectedStore(favorite);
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
        // The county that is shown first depends on the position.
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
