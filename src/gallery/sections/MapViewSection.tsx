/*
 * Draws the stores as map markers, puts the value reported by the last marker press in the
 * example's title, and fits the map to the first three markers when the button is pressed. Stores
 * flow from the hook through markers into the map as props, while the button reaches the map
 * through a ref.
 */
import {useRef, useState} from 'react';

import {VMButton} from '@/components/VMButton/VMButton';
import {useStores} from '@/features/stores/useStores';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';
import {type MapHandle, MapView} from '@/platform/map';
import {fonts} from '@/theme/fonts';
import {useTheme} from '@/theme/useTheme';

const ROMANIA = {latitude: 45.9, longitude: 25, latitudeDelta: 5, longitudeDelta: 10};
const EDGES = {top: 70, right: 50, bottom: 20, left: 50};

export function MapViewSection() {
  const {colors, roles} = useTheme();
  // The empty list covers the time when data is undefined, so the map can render before there are
  // stores.
  const {data: stores = []} = useStores();
  // Null until the map is mounted, hence the optional call in the button.
  const map = useRef<MapHandle>(null);
  const [pressed, setPressed] = useState<string>();

  // The map is given string ids and numeric coordinates. Number turns text that isn't numeric into
  // NaN, so the stores' coordinates must be numbers or numeric text.
  const markers = stores.map(({id, name, latitude, longitude}) => ({
    id: String(id),
    name,
    latitude: Number(latitude),
    longitude: Number(longitude),
  }));

  return (
    <Section>
      <Example title={`MapView, platform/map: ${pressed ?? 'press a marker'}`}>
        <MapView
          ref={map}
          initialRegion={ROMANIA}
          markers={markers}
          userPosition={{latitude: 45.8, longitude: 24.1}}
          accentColor={colors.primaryColor}
          backgroundColor={roles.page}
          fontFamily={fonts.regularFont}
          style={{height: 400}}
          onPressMarker={setPressed}
        />
        <VMButton
          size="medium"
          accessabilityLabel="gallery/fitMap"
          onPress={() => map.current?.fitToCoordinates(markers.slice(0, 3), EDGES)}
        >
          Bucuresti
        </VMButton>
      </Example>
    </Section>
  );
}
