/*
 * Derives the name and content group of the screen in front from the navigation state.
 */
import type {NavigationState, PartialState} from '@react-navigation/native';

import {ContentGroupScreens} from '@/navigation/contentGroups';

type State = NavigationState | PartialState<NavigationState>;

/** The name of the focused screen, in nested navigators too. */
export function getActiveRouteName(state: State | undefined): string {
  // A partial state may come without an index.
  if (typeof state?.index !== 'number') {
    return 'Unknown';
  }
  const route = state.routes[state.index];
  return typeof route.state?.index === 'number' ? getActiveRouteName(route.state) : route.name;
}

export function screenViewOf(state: State | undefined) {
  // The keys of `ContentGroupScreens` must be written without spaces too.
  const screenName = getActiveRouteName(state).replaceAll(' ', '');
  return {screenName, contentGroup: ContentGroupScreens[screenName]};
}
