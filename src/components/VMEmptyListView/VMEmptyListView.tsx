/*
 * Fills the place of a list that has nothing to show with a picture, optional texts and an
 * optional button. The message and the button area share the height two to one; without a button
 * the message takes it all. The bottom padding depends on the tab bar, so the button stays
 * reachable above it.
 */
import type {ComponentType} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Icons} from '@/brands/Icons';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {VMButton} from '@/components/VMButton/VMButton';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface VMEmptyListViewProps {
  /** An illustration of `Icons`. */
  icon?: ComponentType;
  title?: string;
  subtitle?: string;
  /** Text of the button at the bottom. */
  buttonChildren?: string;
  /**
   * Doesn't decide whether the button appears: that depends on `buttonChildren` alone.
   */
  onButtonPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Shown instead of an empty list. */
export function VMEmptyListView({
  icon: Picture = Icons.EmptyList,
  title,
  subtitle,
  buttonChildren,
  onButtonPress,
  containerStyle,
}: VMEmptyListViewProps) {
  // The tab bar lies over the screen, and must not cover the button.
  const paddingBottom = Math.max(70, useTabBarInset() + DEFAULT_SIZE);

  // `containerStyle` is applied last, so a `paddingBottom` in it replaces the computed one and
  // must itself leave room for the tab bar. The double negation turns an empty text into false, so
  // no empty heading or bare string ends up in the view.
  return (
    <View style={[styles.container, {paddingBottom}, containerStyle]}>
      <View style={styles.message}>
        <View style={styles.picture}>
          <Picture />
        </View>
        {!!title && (
          <Text variant="title" accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        )}
        {!!subtitle && (
          <Text variant="lead" style={styles.subtitle}>
            {subtitle}
          </Text>
        )}
      </View>
      {!!buttonChildren && (
        <View style={styles.action}>
          <VMButton onPress={onButtonPress} look="filled">
            {buttonChildren}
          </VMButton>
        </View>
      )}
    </View>
  );
}

/**
 * `top` moves the picture down by 40 without moving what follows it. Of the title's 70 margin, 30
 * therefore remain visible below the picture; change the two values together.
 */
const styles = StyleSheet.create({
  container: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  message: {flex: 2, width: '100%', alignItems: 'center', paddingTop: MEDIUM_SIZE},
  picture: {top: 40},
  title: {marginTop: 70, marginHorizontal: 40, textAlign: 'center'},
  subtitle: {marginTop: MEDIUM_SIZE, marginHorizontal: 25, textAlign: 'center'},
  action: {flex: 1, width: '100%', justifyContent: 'flex-end', paddingHorizontal: MEDIUM_SIZE},
});
