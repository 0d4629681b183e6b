import {StyleSheet, View} from 'react-native';

import {SkeletonOffers} from '@/components/SkeletonOffers/SkeletonOffers';

/** The waiting offers take up what their slider will: title, cards and dots. */
export function OffersPlaceholder() {
  return (
    <View style={styles.frame}>
      <SkeletonOffers />
    </View>
  );
}

const styles = StyleSheet.create({frame: {height: 381, marginTop: -27}});
