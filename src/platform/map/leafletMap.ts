import L from 'leaflet';

import {buildSettings} from '@/config/buildSettings';
import type {Coordinates} from '@/platform/geolocation/types';

import countryOutline from './countryOutline.json';
import {LEAFLET_STYLES} from './leafletStyles';
import type {EdgeInsets, MapMarker, MapRegion, MapViewProps} from './types';

/** Shows the whole country. */
const FARTHEST_ZOOM = 5;
/** Closer than this, a map without tiles would be empty around its pins. */
const CLOSEST_ZOOM = buildSettings.MAP_TILES_URL ? 19 : 11;
/** For places that are to be shown, which may be a single one. */
const CLOSEST_FIT = 15;
/** Between the edges and a marker that the Tab key reaches, across and down: the marker and what lies over the map. */
const ROOM_AROUND_FOCUS: L.PointTuple = [50, 190];

const boundsOf = ({latitude, longitude, latitudeDelta, longitudeDelta}: MapRegion) =>
  L.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

const toLatLng = ({latitude, longitude}: Coordinates) => L.latLng(latitude, longitude);

function addStyles() {
  const id = 'leaflet-styles';
  if (!document.getElementById(id)) {
    const element = Object.assign(document.createElement('style'), {id, textContent: LEAFLET_STYLES});
    document.head.append(element);
  }
}

type Looks = Pick<MapViewProps, 'initialRegion' | 'accentColor' | 'fontFamily'>;

/** The map's background: the edition's tiles or, without them, the country's outline with the names of its places. */
function drawGround(map: L.Map, {accentColor, fontFamily}: Looks) {
  const {MAP_TILES_URL, MAP_TILES_CREDIT} = buildSettings;
  if (MAP_TILES_URL) {
    L.tileLayer(MAP_TILES_URL, {attribution: MAP_TILES_CREDIT, maxZoom: CLOSEST_ZOOM}).addTo(map);
    return;
  }
  const looks = {interactive: false, color: accentColor, weight: 1.5, fillOpacity: 0.06};
  L.polygon(countryOutline as L.LatLngTuple[], looks).addTo(map);
  // Only maps without tiles need the list of places.
  void import('./placeNames')
    .then(({showPlaceNames}) => showPlaceNames(map, fontFamily))
    .catch(() => undefined);
}

const pinOf = (color: string) =>
  `<svg aria-hidden="true" width="28" height="36" viewBox="0 0 28 36" style="display: block">
    <path d="M14 35C9 27 1 21 1 13.5a13 12.5 0 0 1 26 0C27 21 19 27 14 35Z" fill="${color}" stroke="#fff"/>
    <circle cx="14" cy="13.5" r="5" fill="#fff"/>
  </svg>`;

export function createMap(element: HTMLElement, looks: Looks) {
  addStyles();
  const map = L.map(element, {
    zoomControl: false,
    attributionControl: false,
    trackResize: false,
    minZoom: FARTHEST_ZOOM,
    maxZoom: CLOSEST_ZOOM,
    // While the map flies, browsers draw an enlarged SVG anew for each frame.
    preferCanvas: true,
  });
  // Replaces Leaflet's own tracking, which also notes the missing size of a hidden screen.
  const resizing = new ResizeObserver(() => {
    if (element.clientWidth > 0 && element.clientHeight > 0) {
      map.invalidateSize({animate: false});
    }
  });
  resizing.observe(element);
  map.fitBounds(boundsOf(looks.initialRegion));
  if (buildSettings.MAP_TILES_CREDIT) {
    L.control.attribution({prefix: false}).addTo(map);
  }
  drawGround(map, looks);
  const markerLayer = L.layerGroup().addTo(map);
  const userLayer = L.layerGroup().addTo(map);

  return {
    animateToRegion: (region: MapRegion, duration: number) =>
      void map.flyToBounds(boundsOf(region), {duration: duration / 1000}),

    fitToCoordinates: (places: readonly Coordinates[], {top, right, bottom, left}: EdgeInsets) => {
      map.flyToBounds(L.latLngBounds(places.map(toLatLng)), {
        paddingTopLeft: [left, top],
        paddingBottomRight: [right, bottom],
        maxZoom: Math.min(CLOSEST_FIT, CLOSEST_ZOOM),
        duration: 0.5,
      });
    },

    showMarkers: (markers: readonly MapMarker[], onPress: (id: string) => void) => {
      markerLayer.clearLayers();
      markers.forEach(place => {
        const button = Object.assign(document.createElement('button'), {
          type: 'button',
          innerHTML: pinOf(looks.accentColor),
        });
        button.dataset.testid = place.name;
        button.setAttribute('aria-label', place.name);
        button.style.cssText =
          'position: absolute; bottom: 0; left: 0; transform: translateX(-50%); padding: 0; border: 0; background: none; cursor: pointer';
        // Otherwise the map would interpret the press as the start of a drag.
        L.DomEvent.disableClickPropagation(button);
        button.addEventListener('click', () => onPress(place.id));
        button.addEventListener('focus', () => {
          // Not for a mouse, below which the marker would move away before its click.
          if (button.matches(':focus-visible')) {
            map.panInside(toLatLng(place), {padding: ROOM_AROUND_FOCUS});
          }
        });
        const icon = L.divIcon({html: button, className: '', iconSize: [0, 0]});
        L.marker(toLatLng(place), {icon, keyboard: false}).addTo(markerLayer);
      });
    },

    showUser: (position: Coordinates | undefined) => {
      userLayer.clearLayers();
      if (position) {
        const dot = {
          radius: 7,
          color: '#fff',
          weight: 2,
          fillColor: '#1a73e8',
          fillOpacity: 1,
          interactive: false,
        };
        L.circleMarker(toLatLng(position), dot).addTo(userLayer);
      }
    },

    remove: () => {
      resizing.disconnect();
      map.remove();
    },
  };
}

export type LeafletMap = ReturnType<typeof createMap>;
