import {type ReactNode, useEffect, useRef} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMButton} from '@/components/VMButton/VMButton';
import type {UserCoordinates} from '@/gateway/services/LocationService';
import {t} from '@/i18n';
import type {Store} from '@/models/stores';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {knownPosition} from '../useUserLocation';
import {VMStoreCard} from '../VMStoreCard/VMStoreCard';
import {SkeletonStores} from './SkeletonStores';
import {StorePickerHeader} from './StorePickerHeader';
import type {PickedStore, StoreInReach} from './storeRegions';
import {useStorePicker} from './useStorePicker';

export interface SelectStoreProps {
  /** The stores to choose from; with `qty` their cards tell the stock of a product. */
  stores: readonly PickedStore[];
  /** From `useUserLocation`. It may come later. */
  userLocation?: Partial<UserCoordinates> | null;
  /** The store that was chosen before. */
  selectedStore?: Store;
  /** A sheet hands over the store with "Aplica", a page each pick, and nothing when another county takes it back. */
  applySelectedStore?: (store: PickedStore | undefined) => void;
  /** "Renunta" of the sheet. */
  cancel?: () => void;
  /** The body of a sheet; otherwise a part of a page. */
  inPopup?: boolean;
  /** Only shows the stores, at first those of all counties. */
  withoutSelect?: boolean;
  /** A button on every card. */
  primaryButton?: string;
  onPressPrimaryButton?: (storeId: number) => void;
  /** Every other card offers to become the favourite store. */
  withFavoriteButton?: boolean;
  /** Stands above the county and scrolls with the stores. */
  children?: ReactNode;
}

/** The store picker: the stores of a county or of all, nearest first, below the favourite one. */
export function SelectStore({
  stores,
  userLocation,
  selectedStore,
  applySelectedStore,
  cancel,
  inPopup = true,
  withoutSelect = false,
  primaryButton,
  onPressPrimaryButton,
  withFavoriteButton = false,
  children,
}: SelectStoreProps) {
  const insets = useSafeAreaInsets();
  const list = useRef<FlatList<StoreInReach>>(null);
  const picker = useStorePicker({
    stores,
    userLocation,
    selectedStore,
    startsEverywhere: withoutSelect,
    onPick: store => {
      if (!inPopup) {
        applySelectedStore?.(store);
      }
    },
  });

  const {isEverywhere, region} = picker;
  const hasDistances = knownPosition(userLocation) !== undefined;
  useEffect(() => {
    list.current?.scrollToOffset({offset: 0, animated: false});
  }, [isEverywhere, region?.id, hasDistances]);

  return (
    <View style={styles.picker}>
      <FlatList
        ref={list}
        data={picker.shownStores}
        keyExtractor={({store}) => String(store.id)}
        renderItem={({item: {store, km}}) => (
          <VMStoreCard
            store={store}
            km={km}
            selectStore={withoutSelect ? undefined : picker.selectStore}
            isSelected={picker.choice?.id === store.id}
            withFavoriteButton={withFavoriteButton}
            withFavoriteStoreStyle
          >
            {primaryButton && (
              <VMButton
                look="filled"
                size="medium"
                accessabilityLabel="Stores/Choose"
                onPress={() => onPressPrimaryButton?.(store.id)}
              >
                {primaryButton}
              </VMButton>
            )}
          </VMStoreCard>
        )}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <>
            {children}
            <StorePickerHeader picker={picker} isInSheet={inPopup} />
          </>
        }
        ListEmptyComponent={picker.isLoading ? <SkeletonStores /> : <NothingFound text={picker.searchText} />}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, {paddingBottom: inPopup ? MEDIUM_SIZE : 100 + insets.bottom}]}
      />
      {inPopup && (
        <VMBottomActionArea
          isFlat
          primaryButton={t('basket:misc:apply')}
          secondaryButton={t('basket:misc:cancel')}
          isPrimaryButtonDisabled={!picker.choice}
          onPressPrimaryButton={() => applySelectedStore?.(picker.choice)}
          onPressSecondaryButton={cancel}
        />
      )}
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

const NothingFound = ({text}: {text: string}) =>
  text ? <Text variant="body">Nu am gasit rezultate dupa cautarea: {text}</Text> : null;

const styles = StyleSheet.create({
  picker: {flex: 1},
  list: {paddingHorizontal: MEDIUM_SIZE, paddingTop: 2},
  gap: {height: 10},
});
