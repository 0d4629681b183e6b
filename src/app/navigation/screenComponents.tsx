import {lazy, type ComponentType} from 'react';

import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';

import {PlaceholderScreen} from './PlaceholderScreen';

/** A screen whose code is read when it is first opened. */
function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType {
  return lazy(async () => ({default: (await load())[name]}));
}

const screens: Partial<Record<ScreenRoute, ComponentType>> = {
  [ScreenRoutes.Welcome]: lazyScreen(() => import('@/app/startup/WelcomeScreen'), 'WelcomeScreen'),
};

export const screenComponent = (route: ScreenRoute): ComponentType => screens[route] ?? PlaceholderScreen;
