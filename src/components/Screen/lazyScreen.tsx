import type {ComponentType} from 'react';
import {View} from 'react-native';

import type {ScreenRoute} from '@/navigation/routes';
import {useTheme} from '@/theme/useTheme';

import {lazyComponent} from './lazyComponent';

/** The screens of one feature, by route. */
export type ScreenTable = Partial<Record<ScreenRoute, ComponentType>>;

const EmptyPage = () => <View style={{flex: 1, backgroundColor: useTheme().colors.bgColor}} />;

/** A screen whose code is read when it is first opened. */
export const lazyScreen = (load: () => Promise<ComponentType>) => lazyComponent(load, EmptyPage);
