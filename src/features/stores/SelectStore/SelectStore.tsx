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
import {SkeletonStores} from './SkeletonStores';
import {StorePickerHeader} from './StorePickerHeader';
import type {PickedStore, StoreInReach} from './storeRegions';
import {useStorePicker} from './useStorePicker';
import {VMStoreCard} from '../VMStoreCard/VMStoreCard';

export interface SelectStoreProps {
  /** The available stores. If they have a `qty`, their cards show the product's stock. */
  stores: readonly PickedStore[];
  /** From `useUserLocation`; may change from undefined later. */
  userLocation?: Partial<UserCoordinates> | null;
  /** The store that was chosen before. */
  selectedStore?: Store;
  /** In a sheet, called by "Aplica"; in a page, on each selection, and with undefined when the county changes. */
  applySelectedStore?: (store: PickedStore | undefined) => void;
  /** "Renunta" of the sheet. */
  cancel?: () => void;
  /** Rendered in a sheet, with buttons at the bottom. */
  inPopup?: boolean;
  /** Stores can't be selected; initially those of all counties are shown. */
  withoutSelect?: boolean;
  /** A button on every card. */
  primaryButton?: string;
  onPressPrimaryButton?: (storeId: number) => void;
  /** Every other card offers to become the favourite store. */
  withFavoriteButton?: boolean;
  /** Rendered above the county field. Scrolls with the list. */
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
