import {Controller, type FieldValues, type Path, type PathValue, type UseFormReturn} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {t} from '@/i18n';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** Controls the field "subscribe_newsletter" of a form. */
export function VMNewsletterCheckbox<Values extends FieldValues>({form}: {form: UseFormReturn<Values>}) {
  const {colors} = useTheme();
  const name = 'subscribe_newsletter' as Path<Values>;

  return (
    <Controller
      control={form.control}
      name={name}
      defaultValue={false as PathValue<Values, Path<Values>>}
      render={({field: {value, onChange}}) => (
        <View style={styles.row}>
          <VMCheckbox
            checked={!!value}
            color={colors.green}
            testID="subscribeNewsletter"
            accessibilityLabel={t('register:newsletterSubscribe')}
            checkboxStyle={styles.box}
            onPress={() => onChange(!value)}
          />
          <Text
            variant="body"
            suppressHighlighting
            onPress={() => form.setValue(name, !value as PathValue<Values, Path<Values>>)}
            style={styles.label}
          >
            {t('register:newsletterSubscribe')}
          </Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', marginBottom: DEFAULT_SIZE},
  // Aligned with the first line of the text.
  box: {marginTop: -2},
  label: {flex: 1, marginLeft: SMALL_SIZE},
});
