import {useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {AddReviewButton} from '@/features/reviews/AddReview/AddReviewButton';
import {BOTTOM_BUTTON_ROOM} from '@/features/reviews/BottomButton';
import {useRouteParams} from '@/navigation/routeParams';
import {Picture} from '@/platform/picture';
import {DEFAULT_SIZE, LARGE_SIZE} from '@/theme/scaling';

import {ReviewOfPhoto} from './ReviewOfPhoto';
import {StepButton} from './StepButton';

const fadeInFromAbove = {
  animationName: {
    from: {opacity: 0, transform: [{translateY: -25}]},
    to: {opacity: 1, transform: [{translateY: 0}]},
  },
  animationDuration: 300,
} as const;

/** A photo with its review below. */
export function ReviewImageScreen() {
  const {
    productSKU = '',
    productId,
    productVariations = {},
    reviewImages = [],
    selectedIndex = 0,
  } = useRouteParams<'ReviewImageScreen'>() ?? {};
  const bottomInset = useTabBarInset();
  const {width} = useWindowDimensions();
  const [position, setPosition] = useState(selectedIndex);
  const photo = reviewImages[position];
  const side = width - LARGE_SIZE;

  return (
    <Screen testID="ReviewImage" title="Detalii imagine" headerProps={{showSearchIcon: false}}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, {paddingBottom: bottomInset + BOTTOM_BUTTON_ROOM}]}
      >
        {photo && (
          <>
            <View style={styles.frame}>
              <Animated.View style={fadeInFromAbove}>
                <Picture
                  source={{uri: photo.imageUrl}}
                  accessibilityLabel={`Fotografia ${position + 1} din ${reviewImages.length}`}
                  style={[styles.photo, {width: side, height: side}]}
                />
              </Animated.View>
              {position > 0 && <StepButton to="previous" onPress={() => setPosition(position - 1)} />}
              {position < reviewImages.length - 1 && (
                <StepButton to="next" onPress={() => setPosition(position + 1)} />
              )}
            </View>
            <ReviewOfPhoto reviewId={photo.reviewId} variations={productVariations} />
          </>
        )}
      </ScrollView>
      <AddReviewButton productSKU={productSKU} productId={productId} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {gap: DEFAULT_SIZE, paddingTop: DEFAULT_SIZE},
  frame: {alignItems: 'center', justifyContent: 'center'},
  photo: {borderRadius: 8},
});
