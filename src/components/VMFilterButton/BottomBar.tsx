/*
 * Lays its children out in a row, spread to both edges, on a rounded and raised bar.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

/** The bar below a list of products. */
export function BottomBar({children}: {children: ReactNode}) {
  const {roles} = useTheme();
  return <View style={[styles.bar, {backgroundColor: roles.bar}]}>{children}</View>;
}

/**
 * The `shadow` properties draw the shadow on iOS and `elevation` draws it on Android, so a change
 * of depth has to touch both.
 */
const styles = StyleSheet.create({
  bar: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: MEDIUM_SIZE,
    paddingVertical: DEFAULT_SIZE,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    shadowColor: '#000',
    shadowOffset: {width: 0, height: 6},
    shadowOpacity: 0.39,
    shadowRadius: 8.3,
    elevation: 13,
  },
});
