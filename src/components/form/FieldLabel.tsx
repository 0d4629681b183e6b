import {StyleSheet} from 'react-native';

import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface FieldLabelProps {
  children: string;
  required?: boolean;
  disabled?: boolean;
}

/** The text above a field that isn't a text field; those bring their own. */
export function FieldLabel({children, required = false, disabled = false}: FieldLabelProps) {
  const {roles} = useTheme();
  return (
    <Text variant="label" style={[styles.label, disabled && {color: roles.mutedText}]}>
      {children}
      {required && <Text tone="primary">*</Text>}
    </Text>
  );
}

const styles = StyleSheet.create({label: {marginBottom: 6, fontFamily: fonts.boldFont, lineHeight: 18}});
