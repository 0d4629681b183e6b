/*
 * Shows the browser's map, whose Leaflet code loads separately once the component has mounted. The
 * map is created when that code is there and the element has a size, and is then kept in state.
 * Setting it renews the handle, draws the markers and the user, and reports readiness. From then
 * on, changed props reach the map through effects.
 */
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {View} from 'react-native';

import type {LeafletMap} from './leafletMap';
import type {MapViewProps} from './types';

export type {EdgeInsets, MapHandle, MapMarker, MapRegion, MapViewProps} from './types';

const RETRY_DELAY = 2000; // ms

export const hasMap = true;

/** Resolves when the element has a size: in a hidden screen it has none, and Leaflet would calculate with that. */
const untilSized = (element: HTMLElement) =>
  new Promise<void>(resolve => {
    // An observer also reports once when it starts, so an element that already has a size resolves
    // without any resizing.
    const observer = new ResizeObserver(() => {
      if (element.clientWidth > 0 && element.clientHeight > 0) {
        observer.disconnect();
        resolve();
      }
    });
    observer.observe(element);
  });

export function MapView({
  initialRegion,
  markers,
  onPressMarker,
  userPosition,
  accentColor,
  backgroundColor,
  fontFamily,
  onReady,
  style,
  ref,
}: MapViewProps) {
  const element = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<LeafletMap>();
  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (region, duration) => map?.animateToRegion(region, duration),
      fitToCoordinates: (places, insets) => map?.fitToCoordinates(places, insets),
    }),
    [map],
  );

  // As an effect event it reads the props of the latest render, which may have changed during
  // loading, without making the effect below create the map again.
  const draw = useEffectEvent(({createMap}: typeof import('./leafletMap')) => {
    const created = createMap(element.current!, {initialRegion, accentColor, fontFamily});
    setMap(created);
    return created;
  });
  useEffect(() => {
    // Loading can't be cancelled. This flag keeps a late result or a retry from creating a map
    // after unmounting.
    let isShown = true;
    let created: LeafletMap | undefined;
    const load = () => {
      Promise.all([import('./leafletMap'), untilSized(element.current!)]).then(
        ([leafletMap]) => {
          if (isShown) {
            created = draw(leafletMap);
          }
        },
        // The code couldn't be loaded.
        () => setTimeout(() => isShown && load(), RETRY_DELAY),
      );
    };
    load();
    return () => {
      isShown = false;
      created?.remove();
    };
  }, []);

  const reportReady = useEffectEvent(() => onReady?.());
  // Handles are attached before effects like this one run, so in `onReady` the parent's ref
  // already controls the map.
  useEffect(() => {
    if (map) {
      reportReady();
    }
  }, [map]);

  const pressMarker = useEffectEvent((id: string) => onPressMarker(id));
  // Runs for a new map too, so markers that were passed during loading aren't lost.
  useEffect(() => map?.showMarkers(markers, id => pressMarker(id)), [map, markers]);
  useEffect(() => map?.showUser(userPosition), [map, userPosition]);

  return (
    <View style={style}>
      {/* Leaflet's layers would otherwise lie over sheets and headers. */}
      <div ref={element} style={{flex: 1, isolation: 'isolate', background: backgroundColor}} />
    </View>
  );
}
