/*
 * Binds a checkbox to one fixed field of whatever form it is given. The cast is needed because
 * TypeScript can't tell that the generic values contain this field, so the caller has to make sure
 * that they do.
 */
import type {FieldValues, Path, UseFormReturn} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {FormCheckbox} from '@/components/form/FormCheckbox';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';

/** Controls the field "subscribe_newsletter" of a form. */
export const VMNewsletterCheckbox = <Values extends FieldValues>({form}: {form: UseFormReturn<Values>}) => (
  <View style={styles.container}>
    <FormCheckbox
      control={form.control}
      name={'subscribe_newsletter' as Path<Values>}
      label={t('register:newsletterSubscribe')}
      testID="subscribeNewsletter"
    />
  </View>
);

const styles = StyleSheet.create({container: {marginBottom: DEFAULT_SIZE}});
