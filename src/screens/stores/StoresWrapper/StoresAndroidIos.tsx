/*
 * Puts the stores on a map, lets the shopper frame one county and opens a sheet for a pressed
 * marker. Stores, regions and the starting position are loaded side by side, and the map is
 * mounted once all three have settled without a failure. Markers, counties and the pressed store
 * are all derived from the same list of stores. The sheet and the chosen county also decide
 * whether a late position may still move the map.
 */
import {useEffect, useEffectEvent, useMemo, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Icons} from '@/brands/Icons';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {ChoiceSheet} from '@/components/ChoiceSheet/ChoiceSheet';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {Screen} from '@/components/Screen/Screen';
import {VMDropdown} from '@/components/VMDropdown/VMDropdown';
import {storePosition} from '@/features/stores/storePosition';
import {useRegions} from '@/features/stores/useRegions';
import {useStores} from '@/features/stores/useStores';
import {t} from '@/i18n';
import type {Region, Store} from '@/models/stores';
import {ModalNames} from '@/navigation/sheetNames';
import type {Coordinates} from '@/platform/geolocation/types';
import {type MapHandle, type MapMarker, MapView} from '@/platform/map';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {StoreDetailsPopup} from './StoreDetailsPopup';
import {DEFAULT_MAP_REGION, regionAround, useMapStart} from './useMapStart';
import {useStoreSheet} from './useStoreSheet';

/**
 * Kept outside the component so that the fallback is the same array on every render. A new array
 * each time would recompute the markers and run the effect that closes the sheet after every
 * render.
 */
const noStores: Store[] = [];
const noRegions: Region[] = [];

/** What covers the map: the county field above, the sheet below. */
const COVERED = {top: 50, right: 0, bottom: 150, left: 0};
/**
 * The padding used when a county is framed, so that its outermost markers don't sit at the edge or
 * under the county field.
 */
const ROOM_AROUND_COUNTY = {top: 70, right: 50, bottom: 0, left: 50};
const MOVE_TIME = 1000; // ms
/** From the top of the screen to the county field. */
const FIELD_TOP = 140;
/**
 * Taken off FIELD_TOP together with the top inset, because the field is placed inside the map and
 * not from the top of the screen. An inset of 47 gives 140 - 50 - 47 = 43. With a large inset the
 * result shrinks, and DEFAULT_SIZE is the least it can be.
 */
const HEADER_HEIGHT = 50;

const markersOf = (stores: readonly Store[]): MapMarker[] =>
  stores.flatMap(store => {
    // A store without a usable position yields an empty array, which flatMap drops, so it gets no
    // marker. It still counts when the counties are filtered.
    const position = storePosition(store);
    return position ? [{id: String(store.id), name: store.meta_title || store.name, ...position}] : [];
  });

/** The map of stores, with a sheet for the one whose marker is pressed. */
export function StoresAndroidIos() {
  const {colors, isDark, isKelda, roles} = useTheme();
  const {top} = useSafeAreaInsets();
  const storesRequest = useStores();
  const regionsRequest = useRegions();
  const stores = storesRequest.data ?? noStores;
  // Offers just the counties that have a store. The sheet reports a choice by its index, so the
  // names given to it must keep the order of this array.
  const regions = (regionsRequest.data ?? noRegions).filter(({id}) =>
    stores.some(({region_id}) => region_id === id),
  );
  const markers = useMemo(() => markersOf(stores), [stores]);
  const {position, isLocating} = useMapStart();
  const sheet = useStoreSheet();
  const map = useRef<MapHandle>(null);
  const [isChoosing, setIsChoosing] = useState(false);
  const [county, setCounty] = useState<Region>();

  // As an effect event it calls the current close without being a dependency. The effect below
  // thus runs on mount and when the data changes, not whenever the sheet does.
  const closeSheet = useEffectEvent(sheet.close);
  // After a reload the open sheet could show a store from the old list, so new data closes it.
  useEffect(() => closeSheet(), [stores, regionsRequest.data]);

  // A position that comes late moves the map there, unless the shopper is looking at something else already.
  const moveTo = useEffectEvent((place: Coordinates) => {
    // Reads the county and the sheet as they are when the position arrives, not as they were when
    // the effect was set up. Either one means that the shopper has already turned to something.
    if (!county && !sheet.store) {
      // Before the map is mounted the ref is empty and this does nothing; the position is then
      // used through initialRegion instead.
      map.current?.animateToRegion(regionAround(place), MOVE_TIME);
    }
  });
  useEffect(() => {
    if (position) {
      moveTo(position);
    }
  }, [position]);

  const chooseCounty = (chosen: Region) => {
    setCounty(chosen);
    // The open sheet would cover the stores of the county.
    sheet.close();
    // Filters by the chosen argument, since the county state set above still has its old value
    // until the next render.
    const inCounty = stores.filter(({region_id}) => region_id === chosen.id);
    const places = markersOf(inCounty);
    // A county can have stores and yet no marker, if none of them has a position. There is nothing
    // to frame then, and the map stays where it is.
    if (places.length > 0) {
      map.current?.fitToCoordinates(places, ROOM_AROUND_COUNTY);
    }
  };

  // The map needs both lists, so one failed request is enough to show the retry. Failure is tested
  // before loading in the view below.
  const hasFailed = storesRequest.hasFailed || regionsRequest.hasFailed;
  const isLoading = isLocating || storesRequest.isLoading || regionsRequest.isLoading;
  // Asks for both lists again, including one that had arrived.
  const reload = () => {
    void storesRequest.reload();
    void regionsRequest.reload();
  };

  return (
    <Screen
      title={t('myAccount:stores:title')}
      headerProps={{showSearchIcon: false}}
      onBack={() => {
        // While the sheet is on its way the handler returns true and leaves it alone. Otherwise
        // the sheet is closed before false is returned.
        if (sheet.isOnItsWay()) {
          return true;
        }
        sheet.close();
        return false;
      }}
    >
      {hasFailed ? (
        <LoadFailure onRetry={reload} />
      ) : isLoading ? (
        <View style={styles.loader}>
          <LottieAnimation />
        </View>
      ) : (
        <View style={styles.map}>
          <MapView
            ref={map}
            initialRegion={position ? regionAround(position) : DEFAULT_MAP_REGION}
            markers={markers}
            pin={isKelda ? <Icons.Logo width={80} height={50} /> : <Icons.LogoMapPin />}
            userPosition={position}
            insets={COVERED}
            accentColor={colors.primaryColor}
            backgroundColor={isDark ? roles.page : colors.white}
            fontFamily={fonts.regularFont}
            style={styles.map}
            onPressMarker={id => {
              // Marker ids are strings made from the store's id, so the id is converted the same
              // way here: store 3 has the marker '3', and comparing it with the number would never
              // match. An id without a store opens nothing.
              const pressed = stores.find(store => String(store.id) === id);
              if (pressed) {
                sheet.open(pressed);
              }
            }}
          />
          <View style={[styles.county, {top: Math.max(DEFAULT_SIZE, FIELD_TOP - HEADER_HEIGHT - top)}]}>
            <VMDropdown
              selected={county?.name}
              placeholder={t('basket:checkout:selectRegion')}
              containerStyle={styles.field}
              onPress={() => setIsChoosing(true)}
            />
          </View>
        </View>
      )}
      <ChoiceSheet
        name={ModalNames.SelectRegionSheetContent}
        title={t('basket:checkout:selectRegion')}
        isOpen={isChoosing}
        onClose={() => setIsChoosing(false)}
        choices={regions.map(({name}) => name)}
        chosen={county?.name}
        onChoose={index => chooseCounty(regions[index])}
      />
      <BottomModal
        white
        hasBackdrop={false}
        name={ModalNames.StoreDetails}
        visible={sheet.isOpen}
        onClose={sheet.noteClosed}
      >
        {sheet.store && (
          <StoreDetailsPopup key={sheet.store.id} store={sheet.store} userLocation={position} />
        )}
      </BottomModal>
    </Screen>
  );
}

/**
 * The map style is used for both the wrapper and the map itself, as each has to fill its parent.
 * The county field is positioned absolutely, so it lies over the map and takes no height from it.
 */
const styles = StyleSheet.create({
  loader: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  map: {flex: 1},
  // A narrower field cuts its placeholder off.
  county: {position: 'absolute', alignSelf: 'center', width: 216},
  field: {marginBottom: 0},
});
