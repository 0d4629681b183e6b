import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {hardwareBack} from '@/platform/hardwareBack';

/** Handles the hardware back button while the screen is focused. Return true to prevent the default. */
export function useBackPress(onBack: (() => boolean) | undefined) {
  const isFocused = useIsFocused();
  const handlePress = useEffectEvent(() => onBack?.() ?? false);
  const isHandled = onBack !== undefined && isFocused;
  useEffect(() => (isHandled ? hardwareBack.subscribe(() => handlePress()) : undefined), [isHandled]);
}
