import type {Ref} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';

import type {RefreshControlProps} from './types';
import {usePull} from './usePull';

const RESTING_PLACE = 60;

/** A browser has no pull of its own; the list puts itself into this frame. */
export function RefreshControl({refreshing, onRefresh, tintColor, style, children}: RefreshControlProps) {
  const {frame, distance, isLongEnough} = usePull(refreshing, onRefresh);
  const place = refreshing ? RESTING_PLACE : distance;
  return (
    <View ref={frame as unknown as Ref<View>} style={[styles.frame, style]}>
      {children}
      {place > 0 && (
        <View
          testID="RefreshControl"
          style={[
            styles.indicator,
            {opacity: refreshing || isLongEnough ? 1 : 0.6, transform: [{translateY: place}]},
          ]}
        >
          <ActivityIndicator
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
