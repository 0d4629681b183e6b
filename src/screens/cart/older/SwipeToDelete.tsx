import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import {ignoreClickOfSwipe} from '@/platform/mouseSwipe';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

const PANEL_WIDTH = 170;

interface SwipeToDeleteProps {
  onDelete: () => void;
  children: ReactNode;
}

/** Dragged to the left, a row uncovers a button that deletes it. */
export function SwipeToDelete({onDelete, children}: SwipeToDeleteProps) {
  // Rendered only while the row is dragged or open, so that the Tab key doesn't reach a hidden button.
  const [isAside, setIsAside] = useState(false);
  return (
    <ReanimatedSwipeable
      overshootRight={false}
      containerStyle={styles.container}
      onSwipeableOpenStartDrag={() => {
        ignoreClickOfSwipe();
        setIsAside(true);
      }}
      onSwipeableCloseStartDrag={ignoreClickOfSwipe}
      onSwipeableClose={() => setIsAside(false)}
      renderRightActions={(_, offset, {close}) => (
        <View style={styles.place}>
          {isAside && (
            <ActionDelete
              offset={offset}
              onPress={() => {
                close();
                onDelete();
              }}
            />
          )}
        </View>
      )}
    >
      {children}
    </ReanimatedSwipeable>
  );
}

function ActionDelete({offset, onPress}: {offset: SharedValue<number>; onPress: () => void}) {
  const {colors} = useTheme();
  const motion = useAnimatedStyle(() => ({
    opacity: interpolate(offset.value, [-PANEL_WIDTH, -150, 0], [1, 0.6, 0]),
    transform: [{translateX: interpolate(offset.value, [-PANEL_WIDTH, 0], [0, PANEL_WIDTH])}],
  }));
  return (
    <Animated.View style={[styles.panel, {backgroundColor: colors.primaryColor}, motion]}>
      <Touchable testID="deleteItem" style={styles.button} onPress={onPress}>
        <VMIconFont name="delete" size={40} color={themeStyles.white} />
        <Text variant="label" style={styles.text}>
          {t('misc:delete')}
        </Text>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // The card's shadow reaches beyond the row.
  container: {overflow: 'visible'},
  place: {width: PANEL_WIDTH},
  panel: {flex: 1, marginRight: DEFAULT_SIZE, ...leafCorners},
  button: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4},
  text: {color: themeStyles.white},
});
