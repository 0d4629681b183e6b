import {StyleSheet, View} from 'react-native';

import {SkeletonOffers} from '@/components/SkeletonOffers/SkeletonOffers';

/** Room that the placeholder brings along above its title; the page has its own. */
const ROOM_ABOVE = 27;
/** Title, cards and dots of the slider. */
const SLIDER_HEIGHT = 381;

/** The waiting offers take up what their slider will. */
export function OffersPlaceholder() {
  return (
    <View style={styles.frame}>
      <SkeletonOffers />
    </View>
  );
}

const styles = StyleSheet.create({frame: {height: SLIDER_HEIGHT + ROOM_ABOVE, marginTop: -ROOM_ABOVE}});
