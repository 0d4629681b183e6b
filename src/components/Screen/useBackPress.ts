import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {hardwareBack} from '@/platform/hardwareBack';

/** The device's Back, while the screen has the focus. The handler answers whether it used the press. */
export function useBackPress(onBack: (() => boolean) | undefined) {
  const isFocused = useIsFocused();
  const handlePress = useEffectEvent(() => onBack?.() ?? false);
  const isHandled = onBack !== undefined && isFocused;
  useEffect(() => (isHandled ? hardwareBack.subscribe(() => handlePress()) : undefined), [isHandled]);
}
