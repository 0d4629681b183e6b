/*
 * Translates between the app's shortcuts and those of expo-quick-actions. Taps while the app runs
 * reach subscribers, whereas the one that launched it waits in launchAction until it is taken.
 */
import * as ExpoQuickActions from 'expo-quick-actions';
import {Platform} from 'react-native';

import type {QuickAction, QuickActions} from './types';

export type {QuickAction, QuickActions} from './types';

let launchAction = ExpoQuickActions.initial;

const readAction = (action: ExpoQuickActions.Action): QuickAction => ({
  type: action.id,
  title: action.title,
  subtitle: action.subtitle ?? '',
  icon: action.icon ?? '',
  userInfo: {url: String(action.params?.url ?? '')},
});

export const quickActions: QuickActions = {
  // An empty subtitle is sent as null, which readAction turns back into an empty string. Only iOS
  // needs the "asset:" prefix to find the icon among the build's pictures.
  setItems: items => {
    ExpoQuickActions.setItems(
      items.map(({type, title, subtitle, icon, userInfo}) => ({
        id: type,
        title,
        subtitle: subtitle || null,
        icon: Platform.OS === 'ios' ? `asset:${icon}` : icon,
        params: userInfo,
      })),
    ).catch(() => undefined);
  },
  takeLaunchAction: () => {
    const action = launchAction && readAction(launchAction);
    // Cleared so that a second call doesn't follow the same shortcut again.
    launchAction = undefined;
    return action;
  },
  subscribe: listener => {
    const subscription = ExpoQuickActions.addListener(action => listener(readAction(action)));
    return () => subscription.remove();
  },
};
