import {FlashList, type FlashListRef} from '@shopify/flash-list';
import type {Ref} from 'react';
import {View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {useFeatureFlag} from '@/config/featureFlags';
import {FootPrintsAI} from '@/features/ads/FootPrintsAI';
import {gridCellPadding} from '@/features/products/gridCellPadding';
import {VMSimpleProductCard} from '@/features/products/VMSimpleProductCard/VMSimpleProductCard';
import type {CatalogCategory} from '@/models/catalogue';
import {retailMedia} from '@/platform/retailMedia';
import {DEFAULT_SIZE, isIOS, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {categoryPicture} from './categoryPicture';
import {useOpenCategory} from './useOpenCategory';

/** Only the tiles that are visible at first fade in. */
const VISIBLE_TILES = 12;
const enteringAnimation = (index: number) =>
  isIOS && index < VISIBLE_TILES ? FadeIn.duration(300).delay(75 * index) : undefined;

interface CategoryGridProps {
  ref?: Ref<FlashListRef<CatalogCategory>>;
  categories: readonly CatalogCategory[];
  /** The parent category, for its ads. */
  categoryKey?: string;
}

export function CategoryGrid({ref, categories, categoryKey}: CategoryGridProps) {
  const {isTablet} = useTheme();
  const tabBarInset = useTabBarInset();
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
        <View style={gridCellPadding(index, columns)}>
          <Animated.View entering={enteringAnimation(index)}>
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
      contentContainerStyle={{paddingBottom: tabBarInset + MEDIUM_SIZE}}
    />
  );
}

const fillCell = {width: '100%'} as const;
const footer = {marginTop: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE};
