import type {ReactNode} from 'react';
import type {Control, FieldValues} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import type {BottomBarProps} from '@/components/VMBottomActionArea/BottomBarProps';
import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {FormScrollView} from './FormScrollView';

interface SheetFormProps<Values extends FieldValues> extends BottomBarProps {
  control: Control<Values>;
  title: string;
  /** The form is being sent. */
  loading: boolean;
  children: ReactNode;
}

/** A form in a sheet: its fields scroll between the title and the buttons. */
export const SheetForm = <Values extends FieldValues>({
  control,
  title,
  children,
  ...buttons
}: SheetFormProps<Values>) => (
  <View style={styles.form}>
    <Text variant="title" accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <FormScrollView
      control={control}
      keyboardDismissMode="interactive"
      contentContainerStyle={styles.content}
    >
      {children}
    </FormScrollView>
    <VMBottomActionAreaWithLoader isFlat {...buttons} />
  </View>
);

const styles = StyleSheet.create({
  form: {flex: 1},
  title: {marginHorizontal: MEDIUM_SIZE, marginBottom: DEFAULT_SIZE},
  content: {paddingHorizontal: MEDIUM_SIZE, paddingTop: 2, paddingBottom: MEDIUM_SIZE},
});
