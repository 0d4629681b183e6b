import {type ComponentType, useEffect, useState} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';

import type {ScreenRoute} from '@/navigation/routes';
import {useTheme} from '@/theme/useTheme';

import {lazyComponent} from './lazyComponent';

/** The screens of one feature, by route. */
export type ScreenTable = Partial<Record<ScreenRoute, ComponentType>>;

/** Code usually comes sooner: a spinner would only flicker. */
const SPINNER_DELAY = 500; // ms

function PagePlaceholder() {
  const {colors, roles} = useTheme();
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SPINNER_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[styles.page, {backgroundColor: roles.page}]}>
      {isSlow && (
        <ActivityIndicator accessibilityLabel="Se incarca" size="large" color={colors.primaryColor} />
      )}
    </View>
  );
}

/** A screen whose code is read when it is first opened. */
export const lazyScreen = (load: () => Promise<ComponentType>) => lazyComponent(load, PagePlaceholder);

const styles = StyleSheet.create({page: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
