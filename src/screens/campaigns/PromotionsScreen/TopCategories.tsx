/*
 * Shows a campaign's categories as wrapping picture tiles below a header supplied by the caller.
 * Header and tiles share one `ScrollView`, so they scroll together, and the tiles are all rendered
 * at once rather than as a virtualized list. A press on a tile passes its category to `onOpen`.
 */
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {VMSimpleProductCard} from '@/features/products/VMSimpleProductCard/VMSimpleProductCard';
import type {PromotionCategory} from '@/models/promotions';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {getBannerUri, getImagePath} from '@/utils/images';

interface TopCategoriesProps {
  categories: readonly PromotionCategory[];
  header: ReactNode;
  /**
   * Added to the bottom padding so that the last tiles can be scrolled clear of whatever covers
   * that edge.
   */
  bottomInset: number;
  onOpen: (category: PromotionCategory) => void;
}

/** The first page of a campaign that begins with its categories. */
export function TopCategories({categories, header, bottomInset, onOpen}: TopCategoriesProps) {
  return (
    <ScrollView contentContainerStyle={{paddingBottom: bottomInset + DEFAULT_SIZE}}>
      {header}
      <View style={styles.tiles}>
        {categories.map(category => {
          // A missing or empty `icon_image` falls back to `getImagePath(undefined)`.
          const picture = category.properties?.icon_image;
          return (
            <VMSimpleProductCard
              key={category.id}
              description={category.name}
              imageURI={picture ? getBannerUri(picture) : getImagePath(undefined)}
              onPress={() => onOpen(category)}
            />
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tiles: {flexDirection: 'row', flexWrap: 'wrap', gap: SMALL_SIZE, padding: DEFAULT_SIZE},
});
