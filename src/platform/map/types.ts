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
  /** For screen readers; in browsers also the test id. */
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
  /** Zooms to show all places, of which there must be one, with a margin. */
  fitToCoordinates(places: readonly Coordinates[], insets: EdgeInsets): void;
}

export interface MapViewProps {
  initialRegion: MapRegion;
  markers: readonly MapMarker[];
  onPressMarker(id: string): void;
  /** Replaces the default pin on iOS only: custom pins are slow on Android, and browsers have their own. */
  pin?: ReactElement;
  /** The user's position, if known. */
  userPosition?: Coordinates;
  /** Width of what covers the map's edges. */
  insets?: EdgeInsets;
  accentColor: string;
  backgroundColor: string;
  /** For the names of places on browsers' maps without tiles. */
  fontFamily: string;
  /** Called when the map can be controlled by its ref. */
  onReady?(): void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<MapHandle>;
}
