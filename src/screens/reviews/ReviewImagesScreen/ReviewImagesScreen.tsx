import {FlatList, StyleSheet, useWindowDimensions} from 'react-native';
import Animated from 'react-native-reanimated';

import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {Touchable} from '@/components/Touchable/Touchable';
import {AddReviewButton} from '@/features/reviews/AddReview/AddReviewButton';
import {BOTTOM_BUTTON_ROOM} from '@/features/reviews/BottomButton';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {Picture} from '@/platform/picture';

const COLUMNS = 4;
const ROOM = 5;
/** Photos further down don't fade in, because they would appear too late while scrolling. */
const LAST_DELAYED = 24;

const fadeIn = (position: number) =>
  ({
    animationName: {from: {opacity: 0}, to: {opacity: 1}},
    animationDuration: 300,
    animationDelay: position < LAST_DELAYED ? 75 * position : 0,
    animationFillMode: 'backwards',
  }) as const;

/** All photos of a product's reviews. */
export function ReviewImagesScreen() {
  const {
    productSKU = '',
    productId,
    productVariations = {},
    reviewImages = [],
  } = useRouteParams<'ReviewImagesScreen'>() ?? {};
  const navigation = useAppNavigation();
  const bottomInset = useTabBarInset();
  const {width} = useWindowDimensions();
  const side = Math.min(80, width / COLUMNS - 2 * ROOM);

  return (
    <Screen testID="ReviewImages" title="Galerie de imagini" headerProps={{showSearchIcon: false}}>
      <FlatList
        data={reviewImages}
        numColumns={COLUMNS}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyExtractor={(_, position) => String(position)}
        contentContainerStyle={[
          styles.grid,
          {width: COLUMNS * (side + 2 * ROOM), paddingBottom: bottomInset + BOTTOM_BUTTON_ROOM},
        ]}
        renderItem={({item, index}) => (
          <Animated.View style={fadeIn(index)}>
            <Touchable
              ignoresDoubleTap
              label={`Deschide fotografia ${index + 1} din ${reviewImages.length}`}
              testID="ReviewImages/Photo"
              style={styles.cell}
              onPress={() =>
                navigation.navigate(ScreenRoutes.ReviewImageScreen, {
                  productSKU,
                  productId,
                  productVariations,
                  reviewImages,
                  selectedIndex: index,
                })
              }
            >
              <Picture
                accessibilityLabel=""
                source={{uri: item.imageUrl}}
                style={{width: side, height: side}}
              />
            </Touchable>
          </Animated.View>
        )}
      />
      <AddReviewButton productSKU={productSKU} productId={productId} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  grid: {alignSelf: 'center', paddingTop: ROOM},
  cell: {margin: ROOM, borderRadius: 8, overflow: 'hidden'},
});
