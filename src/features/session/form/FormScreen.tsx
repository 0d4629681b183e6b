import type {ComponentProps} from 'react';
import type {Control, FieldValues} from 'react-hook-form';
import {StyleSheet} from 'react-native';

import {FormScrollView} from '@/components/form/FormScrollView';
import {Screen} from '@/components/Screen/Screen';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {EXTRA_LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {useBackToTabs} from '../useBackToTabs';

const ROOM_ABOVE_KEYBOARD = 70;

interface FormScreenProps<Values extends FieldValues> extends ComponentProps<typeof VMKeyboardScrollView> {
  /** Of a form that is higher than the screen: see `FormScrollView`. */
  control?: Control<Values>;
  /** See `Screen`. By default Back opens the tabs when there is no screen below. */
  onBack?: () => boolean;
}

/** A screen with a form: the header contains only a Back button, and the title scrolls with the fields. */
export function FormScreen<Values extends FieldValues>({
  control,
  onBack,
  contentContainerStyle,
  ...props
}: FormScreenProps<Values>) {
  const {roles} = useTheme();
  const goBackToTabs = useBackToTabs();
  const scrollViewProps = {...props, contentContainerStyle: [styles.content, contentContainerStyle]};
  return (
    <Screen
      onBack={onBack ?? goBackToTabs}
      headerProps={{showSearchIcon: false, withShadow: false, style: {backgroundColor: roles.page}}}
    >
      {control ? (
        <FormScrollView control={control} {...scrollViewProps} />
      ) : (
        <VMKeyboardScrollView
          enableOnAndroid
          extraScrollHeight={ROOM_ABOVE_KEYBOARD}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          {...scrollViewProps}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: EXTRA_LARGE_SIZE},
});
