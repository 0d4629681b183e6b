import type {ParamListBase, RouteProp} from '@react-navigation/native';
import type {NativeStackNavigationOptions, NativeStackNavigationProp} from '@react-navigation/native-stack';
import {Platform} from 'react-native';

import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';

/** Allows opening a listing or campaign without a transition, when it replaces another screen. */
export function mapParamsToScreenOptions(route: RouteProp<ParamListBase>): NativeStackNavigationOptions {
  const {withoutOpenTransition} = (route.params ?? {}) as {withoutOpenTransition?: boolean};
  return withoutOpenTransition ? {animation: 'none'} : {};
}

/** Enables the transition again for closing the screen. */
export const restoreTransition = ({navigation}: {navigation: NativeStackNavigationProp<ParamListBase>}) => ({
  transitionEnd: ({data}: {data: {closing: boolean}}) => {
    if (!data.closing) {
      navigation.setOptions({animation: 'default'});
    }
  },
});

/**
 * An iPhone shows native modals above the app's root view, in which sheets, messages and all other stacks are drawn: the
 * page would hide whatever its buttons open. So there it only looks like one.
 */
const MODAL: NativeStackNavigationOptions =
  Platform.OS === 'ios' ? {animation: 'slide_from_bottom'} : {presentation: 'modal'};

export const COMMON_SCREEN_OPTIONS: Partial<Record<ScreenRoute, NativeStackNavigationOptions>> = {
  [ScreenRoutes.SearchScreen]: {animation: 'fade_from_bottom'},
  [ScreenRoutes.ProductFilters]: {animation: 'slide_from_bottom', gestureEnabled: false},
  [ScreenRoutes.StaticPageScreen]: MODAL,
};
