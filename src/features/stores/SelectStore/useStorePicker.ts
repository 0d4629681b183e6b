/*
 * Keeps the picker's state and derives the visible list from it on each render. The counties and,
 * with a position, the localities load first; then the county is set once, from the given store or
 * else from the shopper's data. After that, only a pick or a new selectedStore changes it.
 */
import {useState} from 'react';
import {useSelector} from 'react-redux';

import type {Region, Store} from '@/models/stores';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getAddressesState, getAuthInfoState} from '@/state/selectors';
import {containsText} from '@/utils/text';

import {useRegions} from '../useRegions';
import {knownPosition} from '../useUserLocation';
import {getUserRegion} from './initialRegion';
import type {SelectStoreProps} from './SelectStore';
import {
  filterRegions,
  filterStoresByAllRegions,
  filterStoresByRegion,
  type PickedStore,
  regionsOfStores,
  type StoreInReach,
} from './storeRegions';
import {useLocalities} from './useLocalities';

type PickedRegion = Pick<Region, 'id' | 'name'>;

/** Shorter lists have no search field. */
const STORES_WITHOUT_SEARCH = 3;

const noRegions: Region[] = [];

/**
 * Moves one store to the front and keeps the order of the rest. An undefined or unlisted id
 * changes nothing.
 */
const withFirst = (stores: StoreInReach[], firstId: number | undefined) => [
  ...stores.filter(({store}) => store.id === firstId),
  ...stores.filter(({store}) => store.id !== firstId),
];

type StorePickerOptions = Pick<SelectStoreProps, 'stores' | 'userLocation' | 'selectedStore'> & {
  startsEverywhere: boolean;
  /** Called on each selection, and with undefined when changing the county resets it. */
  onPick: (store: PickedStore | undefined) => void;
};

/** State of the store picker: the county, its sorted stores and the selected one. */
export function useStorePicker({
  stores,
  userLocation,
  selectedStore,
  startsEverywhere,
  onPick,
}: StorePickerOptions) {
  const customer = useSelector(getAuthInfoState)?.customer;
  const addresses = useSelector(getAddressesState);
  const {favoriteStore} = useGeneralState();
  const {data: loadedRegions = noRegions, hasFailed} = useRegions();
  // After a failure the stores supply their own counties, so the picker still becomes ready.
  const regions = hasFailed ? regionsOfStores(stores) : loadedRegions;
  const position = knownPosition(userLocation);
  const localities = useLocalities(position !== undefined);

  /** Null if no store belongs to a known county. */
  const [region, setRegion] = useState<PickedRegion | null>();
  const [isEverywhere, setIsEverywhere] = useState(startsEverywhere);
  const [choice, setChoice] = useState<PickedStore>();
  // The last selectedStore that was taken over. Comparing ids with it makes the block below run
  // once per change and not on each render.
  const [givenStore, setGivenStore] = useState<Store>();
  const [searchText, setSearchText] = useState('');
  /** A store that becomes the favourite keeps its position, so that it doesn't jump away while being pressed. */
  const [firstStoreId, setFirstStoreId] = useState(favoriteStore?.storeId);

  // Waits for the localities too, because the county is set only once and would otherwise ignore
  // the position.
  const isReady = stores.length > 0 && regions.length > 0 && (!position || localities !== undefined);
  if (isReady && selectedStore?.id !== givenStore?.id) {
    // State is set during rendering, so React renders again at once. Without this line the
    // condition would stay true and the rendering would loop.
    setGivenStore(selectedStore);
    if (selectedStore) {
      setChoice(selectedStore);
      // If its county is unknown, the store is still chosen, and the next render finds a county in
      // the other branch.
      const isListed = stores.some(({region_id}) => region_id === selectedStore.region_id);
      const givenRegion = regions.find(({id}) => id === selectedStore.region_id);
      if (isListed && givenRegion) {
        setRegion(givenRegion);
      }
    }
  } else if (isReady && region === undefined) {
    const shopper = {position, localities: localities ?? [], customer, addresses, favoriteStore};
    // Null means "searched, none found". It ends the search, which undefined would start again,
    // and makes the picker show all stores.
    setRegion(getUserRegion(stores, regions, shopper) ?? null);
  }

  const showsAll = isEverywhere || region === null;
  const inRegion = showsAll
    ? filterStoresByAllRegions(stores, position)
    : region
      ? filterStoresByRegion(stores, position, region.id)
      : [];
  // Counted before the search narrows the list, so the field stays while matches dwindle: four
  // stores have it, three don't.
  const isSearchable = inRegion.length > STORES_WITHOUT_SEARCH;
  const shownStores =
    isSearchable && searchText
      ? inRegion.filter(({store}) => containsText(store.name, searchText))
      : withFirst(inRegion, firstStoreId);

  // Runs on each change of county. The current favourite may now move to the top, since the list
  // is replaced anyway.
  const takeBackChoice = () => {
    setFirstStoreId(favoriteStore?.storeId);
    setSearchText('');
    setChoice(undefined);
    onPick(undefined);
  };

  return {
    regions: filterRegions(stores, regions),
    region: showsAll ? undefined : region,
    isEverywhere: showsAll,
    onRegionSelected: (chosen: Region) => {
      setRegion(chosen);
      setIsEverywhere(false);
      takeBackChoice();
    },
    onAllRegionSelected: () => {
      setIsEverywhere(true);
      takeBackChoice();
    },
    isLoading: region === undefined,
    shownStores,
    isSearchable,
    searchText,
    setSearchText,
    choice,
    selectStore: (store: PickedStore) => {
      setChoice(store);
      onPick(store);
    },
  };
}
