/*
 * Renders brand categories as a wrapping row of tiles, in one of two looks. The Apple theme draws
 * its own tile with name, arrow and picture; otherwise the shared simple product card is used.
 * Both get the same calculated width and pass the whole node to the caller, which decides where a
 * tap leads.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {PictureField} from '@/components/PictureField/PictureField';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMImage} from '@/components/VMImage/VMImage';
import {VMSimpleProductCard} from '@/features/products/VMSimpleProductCard/VMSimpleProductCard';
import type {ShopInShopCategoryNode} from '@/models/promotions';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getBannerUri} from '@/utils/images';

interface CategoryTilesProps {
  /**
   * Shown in the order given; the caller sorts them. Slugs are the keys and must differ within the
   * list.
   */
  nodes: readonly ShopInShopCategoryNode[];
  isAppleTheme?: boolean;
  onPress: (node: ShopInShopCategoryNode) => void;
}

/** Categories of a brand as tiles with pictures. */
export function CategoryTiles({nodes, isAppleTheme = false, onPress}: CategoryTilesProps) {
  const {isTablet, roles} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  // Three columns on a tablet without the Apple theme, otherwise two. A window of 900 gives 280
  // for three and 425 for two; a window of 390 gives 170. The subtracted amounts leave 60 or 50 in
  // total for the outer margins and the gaps; if those sizes grow beyond that, the last tile of a
  // row wraps.
  const width = isTablet && !isAppleTheme ? windowWidth / 3 - 20 : windowWidth / 2 - 25;

  return (
    <View style={styles.tiles}>
      {nodes.map(node =>
        isAppleTheme ? (
          <Touchable
            key={node.slug}
            testID={node.name}
            style={[styles.appleTile, sharedStyles.shadowContainer, {width, backgroundColor: roles.surface}]}
            onPress={() => onPress(node)}
          >
            <View style={styles.appleName}>
              <Text variant="lead" numberOfLines={3} style={styles.name}>
                {node.name}
              </Text>
              <VMIconFont name="arrow-right" size={18} color={roles.text} />
            </View>
            <PictureField style={styles.pictureField}>
              <VMImage source={{uri: getBannerUri(node.image)}} resizeMode="contain" style={styles.picture} />
            </PictureField>
          </Touchable>
        ) : (
          <VMSimpleProductCard
            key={node.slug}
            description={node.name}
            imageURI={getBannerUri(node.image)}
            containerStyle={{width}}
            onPress={() => onPress(node)}
          />
        ),
      )}
    </View>
  );
}

/**
 * The Apple tile has a fixed height, and the picture field takes what the name leaves of it. The
 * name may shrink, so a long one wraps instead of pushing the arrow out of the tile.
 */
const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SMALL_SIZE,
    marginHorizontal: MEDIUM_SIZE,
    marginBottom: MEDIUM_SIZE,
  },
  appleTile: {height: 200, padding: DEFAULT_SIZE, ...leafCorners},
  appleName: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE / 2},
  name: {flexShrink: 1, fontSize: 18},
  pictureField: {flex: 1},
  picture: {width: '100%', height: '100%'},
});
