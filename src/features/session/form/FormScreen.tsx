import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';

import {Screen} from '@/components/Screen/Screen';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {EXTRA_LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {useBackToTabs} from '../useBackToTabs';

const ROOM_ABOVE_KEYBOARD = 70;

interface FormScreenProps extends ComponentProps<typeof VMKeyboardScrollView> {
  /** See `Screen`. By default Back opens the tabs when there is no screen below. */
  onBack?: () => boolean;
}

/** A screen with a form: the header contains only a Back button, and the title scrolls with the fields. */
export function FormScreen({onBack, contentContainerStyle, ...scrollViewProps}: FormScreenProps) {
  const {colors} = useTheme();
  const goBackToTabs = useBackToTabs();
  return (
    <Screen
      onBack={onBack ?? goBackToTabs}
      headerProps={{showSearchIcon: false, withShadow: false, style: {backgroundColor: colors.bgColor}}}
    >
      <VMKeyboardScrollView
        enableOnAndroid
        extraScrollHeight={ROOM_ABOVE_KEYBOARD}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        {...scrollViewProps}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: EXTRA_LARGE_SIZE},
});
