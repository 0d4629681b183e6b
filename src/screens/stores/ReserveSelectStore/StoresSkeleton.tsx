/*
 * Draws the layout of the store picker with its real headings and grey blocks where the data will
 * be. The headings need no request, so they can be shown at once.
 */
import {StyleSheet, View} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {t} from '@/i18n';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * Full width with a given height; used for the region field at 48 and for the four cards at 180.
 */
const bone = (height: number) => ({width: '100%' as const, height, ...leafCorners});
const CARDS = Array.from({length: 4}, () => bone(180));

/** The store picker while its stores are loading. */
export function StoresSkeleton() {
  const {roles} = useTheme();
  return (
    <View style={styles.picker}>
      <Text variant="label">{t('basket:chooseStore:chooseRegion')}</Text>
      <SkeletonContent isLoading layout={[bone(48)]} />
      <View style={[styles.line, {backgroundColor: roles.divider}]} />
      <Text variant="heading">{t('basket:chooseStore:storeList')}</Text>
      <SkeletonContent isLoading layout={CARDS} containerStyle={styles.cards} />
    </View>
  );
}

/**
 * Overflow is hidden so that nothing is drawn outside the picker's own box.
 */
const styles = StyleSheet.create({
  picker: {gap: DEFAULT_SIZE, paddingHorizontal: MEDIUM_SIZE, overflow: 'hidden'},
  line: {height: 1},
  cards: {gap: DEFAULT_SIZE},
});
