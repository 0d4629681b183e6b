import type {QuickActions} from './types';

export type {QuickAction, QuickActions} from './types';

/** A page has no icon on the home screen to offer shortcuts. */
export const quickActions: QuickActions = {
  setItems: () => undefined,
  takeLaunchAction: () => undefined,
  subscribe: () => () => undefined,
};
