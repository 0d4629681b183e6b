/*
 * Writes place names on a map that has no tiles. After each movement it starts afresh, going
 * through the localities from the largest population down and keeping a name only if its estimated
 * box is free and wholly in view.
 */
import L from 'leaflet';

import {localitiesList} from '@/data/localitiesList';

const MOST_NAMES = 30;
// The room that a name takes, in px.
const LETTER_WIDTH = 7;
const LINE_HEIGHT = 20;

/**
 * Sorted once, when the module loads, and as a copy, since `sort` would reorder the shared list
 * itself.
 */
const largestFirst = [...localitiesList].sort((one, other) => other.populatie - one.populatie);

function labelOf(name: string, fontFamily: string) {
  const label = Object.assign(document.createElement('span'), {textContent: name, ariaHidden: 'true'});
  label.style.cssText =
    'position: absolute; transform: translateX(-50%); white-space: nowrap; font-size: 12px; color: #808080';
  label.style.fontFamily = fontFamily;
  return L.divIcon({html: label, className: '', iconSize: [0, 0]});
}

/** Names the largest places in view, as many as there is room for. */
export function showPlaceNames(map: L.Map, fontFamily: string) {
  const names = L.layerGroup().addTo(map);
  const draw = () => {
    names.clearLayers();
    const view = L.bounds([0, 0], map.getSize());
    const taken: L.Bounds[] = [];
    for (const {diacritice: name, lat, lng} of largestFirst) {
      if (taken.length === MOST_NAMES) {
        break;
      }
      const {x, y} = map.latLngToContainerPoint([lat, lng]);
      // An estimate that spares measuring text: ten letters give 35 px to each side of the place,
      // so a box of 70 by 20 px.
      const halfWidth = (name.length * LETTER_WIDTH) / 2;
      const room = L.bounds([x - halfWidth, y], [x + halfWidth, y + LINE_HEIGHT]);
      // Larger places come first and so win over smaller neighbours.
      if (view.contains(room) && !taken.some(other => other.intersects(room))) {
        taken.push(room);
        const options = {
          icon: labelOf(name, fontFamily),
          interactive: false,
          keyboard: false,
          pane: 'tilePane',
        };
        L.marker([lat, lng], options).addTo(names);
      }
    }
  };
  // Leaflet also fires this after zooming. The map already has its view by now, hence the first
  // call by hand.
  map.on('moveend', draw);
  draw();
}
