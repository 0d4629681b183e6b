import type {ComponentProps} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {VMBottomAction} from '@/components/VMBottomAction/VMBottomAction';
import {sharedStyles} from '@/theme/sharedStyles';

/** What a list leaves free at its end, so that the button covers none of it. */
export const BOTTOM_BUTTON_ROOM = 100;

/** The button that stays in sight over the end of a list. */
export const BottomButton = (props: Omit<ComponentProps<typeof VMBottomAction>, 'insets'>) => (
  <View style={sharedStyles.buttonBottomContainer}>
    <VMBottomAction {...props} insets={useSafeAreaInsets()} />
  </View>
);
