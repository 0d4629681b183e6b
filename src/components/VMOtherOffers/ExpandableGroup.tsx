/*
 * Shows a bar that opens and closes a slider of products by animating its height. The parent owns
 * isOpen: a press asks for a change through onToggle, and the new prop then starts the animation.
 * A local flag spans the time from the press to the end of the animation, blocking further presses
 * and disabling the products meanwhile. Once an opening that began with a press is complete, the
 * parent hears of it through onOpened.
 */
import {type ReactElement, useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {type SliderItemInfo, VMSlider} from '@/components/VMSlider/VMSlider';
import type {ProductListItem} from '@/models/catalogue';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * The content isn't measured, so the animation needs a fixed target. Whatever is taller gets
 * clipped.
 */
const OPEN_HEIGHT = 360;
const TRANSITION_DURATION = 300;

interface ExpandableGroupProps {
  title: string;
  products: readonly ProductListItem[];
  isOpen: boolean;
  renderProduct: (info: SliderItemInfo<ProductListItem>) => ReactElement | null;
  /**
   * The parent has to answer with a changed isOpen, since only a finished animation makes the bar
   * pressable again.
   */
  onToggle: (isOpen: boolean) => void;
  onOpened: () => void;
}

/** The products stay mounted while the group is closed, so that only the height has to be animated. */
export function ExpandableGroup({
  title,
  products,
  isOpen,
  renderProduct,
  onToggle,
  onOpened,
}: ExpandableGroupProps) {
  const {colors, roles} = useTheme();
  const [isMoving, setIsMoving] = useState(false);
  // A group mounted open starts at its full height, without an animation. The state keeps one
  // animated value for the life of the component.
  const [height] = useState(() => new Animated.Value(isOpen ? OPEN_HEIGHT : 0));

  // As an effect event it reads the values current when the animation ends. If the parent changed
  // isOpen without a press, isMoving is false and onOpened isn't called.
  const finish = useEffectEvent(() => {
    setIsMoving(false);
    if (isMoving && isOpen) {
      onOpened();
    }
  });
  // The last state that the height was set or animated to, so that mounting starts no animation.
  const drawnOpen = useRef(isOpen);
  useEffect(() => {
    // The groups of the first screen mount closed, and stay so.
    if (drawnOpen.current === isOpen) {
      return;
    }
    drawnOpen.current = isOpen;
    // The native driver can't animate height, so this runs in JavaScript.
    const transition = Animated.timing(height, {
      toValue: isOpen ? OPEN_HEIGHT : 0,
      duration: TRANSITION_DURATION,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    // A stopped animation reports finished as false, so an interrupted one neither clears the flag
    // nor calls onOpened.
    transition.start(({finished}) => finished && finish());
    return () => transition.stop();
  }, [height, isOpen]);

  return (
    <View>
      <Touchable
        aria-expanded={isOpen}
        activeOpacity={0.8}
        onPress={() => {
          // A second press during the animation would reverse it halfway.
          if (!isMoving) {
            setIsMoving(true);
            onToggle(!isOpen);
          }
        }}
        style={[styles.bar, sharedStyles.cardShadow, {backgroundColor: roles.surface}]}
      >
        <Text
          variant="label"
          numberOfLines={1}
          style={[styles.title, {color: isOpen ? colors.callToAction : roles.linkedName}]}
        >
          {title}
        </Text>
        <VMIconFont name={isOpen ? 'minus' : 'arrow-down'} size={25} color={colors.callToAction} />
      </Touchable>
      <Animated.View
        aria-hidden={!isOpen}
        style={[styles.area, {height}, !isOpen && !isMoving && styles.closed]}
      >
        <View style={styles.slider}>
          <VMSlider
            header={false}
            withProgressIndicator
            data={products}
            keyExtractor={({sku}) => sku}
            itemDisabled={isMoving}
            render={renderProduct}
          />
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The closed style is applied only when the group is both closed and at rest, so the products stay
 * visible while the height shrinks.
 */
const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: DEFAULT_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
    ...leafCorners,
  },
  title: {flexShrink: 1},
  area: {overflow: 'hidden'},
  // Also removes the products from the tab order.
  closed: {display: 'none'},
  slider: {paddingTop: SMALL_SIZE},
});
