import {FlashList, type FlashListRef} from '@shopify/flash-list';
import type {Ref} from 'react';
import {View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {FootPrintsAI} from '@/features/ads/FootPrintsAI';
import {VMSimpleProductCard} from '@/features/products/VMSimpleProductCard/VMSimpleProductCard';
import {useFeatureFlag} from '@/config/featureFlags';
import {BOTTOM_TABS_HEIGHT} from '@/constants/constants';
import type {CatalogCategory} from '@/models/catalogue';
import {retailMedia} from '@/platform/retailMedia';
import {cellRoom} from '@/features/products/cellRoom';
import {DEFAULT_SIZE, isIOS, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {categoryPicture} from './categoryPicture';
import {useOpenCategory} from './useOpenCategory';

/** Tiles farther down come into sight when the first ones have long appeared. */
const TILES_IN_SIGHT = 12;
const appearing = (index: number) =>
  isIOS && index < TILES_IN_SIGHT ? FadeIn.duration(300).delay(75 * index) : undefined;

interface CategoryGridProps {
  ref?: Ref<FlashListRef<CatalogCategory>>;
  categories: readonly CatalogCategory[];
  /** Key of the category that the tiles lie in, for its ads. */
  categoryKey?: string;
}

export function CategoryGrid({ref, categories, categoryKey}: CategoryGridProps) {
  const {isTablet} = useTheme();
  const insets = useSafeAreaInsets();
  const countsImpressions = useFeatureFlag().getFeatureFlagValue('footPrintsAI');
  const openCategory = useOpenCategory();
  const columns = isTablet ? 3 : 2;

  return (
    <FlashList
      ref={ref}
      data={categories}
      numColumns={columns}
      keyExtractor={({id}) => String(id)}
      renderItem={({item, index}) => (
        <View style={cellRoom(index, columns)}>
          <Animated.View entering={appearing(index)}>
            <VMSimpleProductCard
              description={item.name}
              imageURI={categoryPicture(item)}
              containerStyle={fillCell}
              onPress={() => openCategory(item)}
            />
          </Animated.View>
        </View>
      )}
      ListFooterComponent={
        <View onLayout={({nativeEvent}) => retailMedia.reportLayout(nativeEvent.layout)}>
          <FootPrintsAI categoryKey={categoryKey} />
        </View>
      }
      ListFooterComponentStyle={footer}
      onScroll={countsImpressions ? ({nativeEvent}) => retailMedia.reportScroll(nativeEvent) : undefined}
      scrollEventThrottle={16}
      contentContainerStyle={{paddingBottom: BOTTOM_TABS_HEIGHT + insets.bottom + MEDIUM_SIZE}}
    />
  );
}

const fillCell = {width: '100%'} as const;
const footer = {marginTop: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE};
