/*
 * Gives lists in browsers a pull-to-refresh with its own indicator. usePull follows the gesture on
 * the frame's first child, so the list has to stay ahead of the indicator in the markup.
 */
import type {Ref} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';

import type {RefreshControlProps} from './types';
import {usePull} from './usePull';

/** How far down the indicator turns while the list refreshes. */
const REFRESHING_OFFSET = 60;

/** React Native for Web has no pull-to-refresh. A list renders itself as the child of its `refreshControl`. */
export function RefreshControl({refreshing, onRefresh, tintColor, style, children}: RefreshControlProps) {
  const {frame, distance, isLongEnough} = usePull(refreshing, onRefresh);
  // A pull of 100 pixels gives a distance of 50 and a pale, still indicator. At 120 it reaches 60,
  // turns opaque and spins, at the very offset where it stays while refreshing.
  const offset = refreshing ? REFRESHING_OFFSET : distance;
  return (
    <View ref={frame as unknown as Ref<View>} style={[styles.frame, style]}>
      {children}
      {offset > 0 && (
        <View
          testID="RefreshControl"
          style={[
            styles.indicator,
            {opacity: refreshing || isLongEnough ? 1 : 0.6, transform: [{translateY: offset}]},
          ]}
        >
          <ActivityIndicator
            accessibilityLabel="Se actualizeaza"
            size={24}
            color={tintColor}
            animating={refreshing || isLongEnough}
            hidesWhenStopped={false}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The indicator is 24 + 2 * 8 = 40 high, so a top of -44 hides it above the clipped frame. An
 * offset of 60 brings it to 16 below the edge.
 */
const styles = StyleSheet.create({
  frame: {flexGrow: 1, flexShrink: 1, overflow: 'hidden'},
  indicator: {
    position: 'absolute',
    top: -44,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
});
