/*
 * The system's own control, typed with the props that the app's lists pass.
 */
import type {ComponentType} from 'react';
import {RefreshControl as SystemRefreshControl} from 'react-native';

import type {RefreshControlProps} from './types';

export const RefreshControl = SystemRefreshControl as ComponentType<RefreshControlProps>;
