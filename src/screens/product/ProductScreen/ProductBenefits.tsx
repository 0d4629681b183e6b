/*
 * Shows the benefits as one card that opens on a press. Its header holds small pictures and an
 * arrow, and both react to the same `isOpen` flag. The full list is inside the expandable part.
 */
import {Image} from 'expo-image';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {CardFrame} from '@/components/Card/CardFrame';
import {Expandable} from '@/components/Expandable/Expandable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {BenefitMenu} from '@/features/products/benefits/BenefitMenu';
import {benefitPicture} from '@/features/products/benefits/benefitRows';
import type {ProductBenefit} from '@/models/product';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** The product's benefits, such as gifts or a longer warranty. Collapsed, it shows only their pictures. */
export function ProductBenefits({benefits}: {benefits: ProductBenefit[]}) {
  const {colors} = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  // Stands after the hooks, which have to run in the same order on each render.
  if (benefits.length === 0) {
    return null;
  }
  // Benefits without a picture are left out of the header only; the menu still gets the full list.
  const pictures = benefits.map(benefitPicture).filter(picture => picture !== undefined);

  // When open, the pictures turn transparent but stay mounted, so they keep their space and the
  // arrow doesn't move. The position is part of their key because two benefits may share a
  // picture.
  const header = (
    <View style={styles.header}>
      <Text variant="label">Extra beneficii</Text>
      <Animated.View aria-hidden style={[styles.pictures, fade, {opacity: isOpen ? 0 : 1}]}>
        {pictures.map((picture, position) => (
          <Image
            key={`${picture}-${position}`}
            source={{uri: picture}}
            contentFit="contain"
            accessibilityLabel=""
            style={styles.picture}
          />
        ))}
      </Animated.View>
      <Animated.View style={[turn, {transform: [{rotate: isOpen ? '-180deg' : '0deg'}]}]}>
        <VMIconFont name="arrow-down" size={25} color={colors.callToAction} />
      </Animated.View>
    </View>
  );

  // `isOpen` drives only the header and isn't passed to `Expandable`, so it has to flip on each
  // press to stay in step.
  return (
    <CardFrame style={styles.card}>
      <Expandable titleComponent={header} onPress={() => setIsOpen(!isOpen)}>
        <BenefitMenu benefits={benefits} glyph="hasInfoIcon" />
      </Expandable>
    </CardFrame>
  );
}

/**
 * Reanimated animates the named property over 200 ms whenever a render changes its value.
 */
const fade = {transitionProperty: 'opacity', transitionDuration: 200} as const;
const turn = {transitionProperty: 'transform', transitionDuration: 200} as const;

/**
 * The row is exactly one picture high and clips the rest, so pictures that don't fit wrap out of
 * sight instead of being cut through. At a width of 200, six fit (6 × 25 + 5 × 5 = 175), while a
 * seventh would need 205.
 */
const styles = StyleSheet.create({
  card: {marginHorizontal: DEFAULT_SIZE},
  header: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
  },
  pictures: {flex: 1, height: 25, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden', gap: 5},
  picture: {width: 25, height: 25},
});
