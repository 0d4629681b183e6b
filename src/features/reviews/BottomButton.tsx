import type {ComponentProps} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {VMBottomAction} from '@/components/VMBottomAction/VMBottomAction';
import {sharedStyles} from '@/theme/sharedStyles';

/** Bottom padding for a list, so that the button doesn't cover its end. */
export const BOTTOM_BUTTON_ROOM = 100;

/** A fixed button over the end of a list. */
export const BottomButton = (props: Omit<ComponentProps<typeof VMBottomAction>, 'insets'>) => (
  <View style={sharedStyles.buttonBottomContainer}>
    <VMBottomAction {...props} insets={useSafeAreaInsets()} />
  </View>
);
