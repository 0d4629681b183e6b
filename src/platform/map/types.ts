import type {ReactElement, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

import type {Coordinates} from '@/platform/geolocation/types';

/** A part of the map: its centre and how many degrees it spans. */
export interface MapRegion extends Coordinates {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker extends Coordinates {
  id: string;
  /** What a screen reader says; in the browser also the test id. */
  name: string;
}

export interface EdgeInsets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface MapHandle {
  animateToRegion(region: MapRegion, duration: number): void;
  /** Shows all the places, with room around them. */
  fitToCoordinates(places: readonly Coordinates[], insets: EdgeInsets): void;
}

export interface MapViewProps {
  initialRegion: MapRegion;
  markers: readonly MapMarker[];
  onPressMarker(id: string): void;
  /** Takes the place of the system's pin on iOS. Android's map is slow with drawn pins, and the browser has its own. */
  pin?: ReactElement;
  /** Marked on the map when it is known. */
  userPosition?: Coordinates;
  /** What lies over the edges of the map. */
  insets?: EdgeInsets;
  accentColor: string;
  backgroundColor: string;
  /** From then on the map can be moved by its handle. */
  onReady?(): void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<MapHandle>;
}
