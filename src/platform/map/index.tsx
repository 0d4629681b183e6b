/*
 * Draws the phone's map with react-native-maps and gives the parent a small handle in place of the
 * native view. The region and the markers come in as props, presses go back with the marker's id,
 * and movements are commands through the ref. The native ready event both informs the parent and
 * lets the user's position appear.
 */
import {useImperativeHandle, useRef, useState} from 'react';
import {Platform} from 'react-native';
import NativeMap, {Marker, PROVIDER_GOOGLE} from 'react-native-maps';

import {buildSettings} from '@/config/buildSettings';

import type {MapViewProps} from './types';

export type {EdgeInsets, MapHandle, MapMarker, MapRegion, MapViewProps} from './types';

/** Android's map ends the app when the build has no key for it. */
export const hasMap = Platform.OS !== 'android' || buildSettings.GOOGLE_MAPS_KEY_ANDROID !== '';

/** Google Maps requires the account's key. iOS has its own map. */
const provider = Platform.OS === 'android' || buildSettings.GOOGLE_MAPS_KEY_IOS ? PROVIDER_GOOGLE : undefined;

export function MapView({
  initialRegion,
  markers,
  onPressMarker,
  pin,
  userPosition,
  insets,
  accentColor,
  backgroundColor,
  onReady,
  style,
  ref,
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const [isReady, setIsReady] = useState(false);
  // Made once, with no dependencies, because the functions read `map.current` at each call. While
  // no native map is mounted that is null, and the calls do nothing.
  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (region, duration) => map.current?.animateToRegion(region, duration),
      // The copy turns the readonly list into the mutable array that the native method's type asks
      // for.
      fitToCoordinates: (places, edgePadding) =>
        map.current?.fitToCoordinates([...places], {edgePadding, animated: true}),
    }),
    [],
  );
  return (
    <NativeMap
      ref={map}
      provider={provider}
      initialRegion={initialRegion}
      mapPadding={insets}
      // On Android, showing the user's position before the map is ready causes an error.
      showsUserLocation={isReady && userPosition !== undefined}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      loadingEnabled
      loadingIndicatorColor={accentColor}
      loadingBackgroundColor={backgroundColor}
      onMapReady={() => {
        // Renders again, so a position that is already known appears now; one that arrives later
        // shows as soon as it is passed.
        setIsReady(true);
        onReady?.();
      }}
      style={style}
    >
      {markers.map(({id, name, latitude, longitude}) => (
        <Marker
          key={id}
          identifier={id}
          coordinate={{latitude, longitude}}
          accessibilityLabel={name}
          testID={name}
          onPress={() => onPressMarker(id)}
        >
          {Platform.OS === 'ios' && pin}
        </Marker>
      ))}
    </NativeMap>
  );
}
