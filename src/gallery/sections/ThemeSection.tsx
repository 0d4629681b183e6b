import {StyleSheet, View} from 'react-native';

import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';
import {Text, type TextTone} from '@/theme/Text';
import {textVariants, type TextVariant} from '@/theme/textVariants';
import {useTheme} from '@/theme/useTheme';

const variants = Object.keys(textVariants) as TextVariant[];
const tones: TextTone[] = ['normal', 'muted', 'faint', 'primary', 'link', 'success', 'error'];

/** The text variants and the colours by role. */
export function ThemeSection() {
  const {roles} = useTheme();
  return (
    <Section>
      <Example title="Text: variant">
        {variants.map(variant => (
          <Text key={variant} variant={variant}>
            {variant}
          </Text>
        ))}
      </Example>
      <Example title="Text: tone">
        {tones.map(tone => (
          <Text key={tone} variant="label" tone={tone}>
            {tone}
          </Text>
        ))}
      </Example>
      <Example title="useTheme().roles">
        <View style={styles.colors}>
          {Object.entries(roles).map(([role, color]) => (
            <View key={role} style={styles.color}>
              <View style={[styles.swatch, {backgroundColor: color, borderColor: roles.mutedText}]} />
              <Text variant="caption">{role}</Text>
            </View>
          ))}
        </View>
      </Example>
    </Section>
  );
}

const styles = StyleSheet.create({
  colors: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  color: {width: 130, flexDirection: 'row', alignItems: 'center', gap: 6},
  swatch: {width: 24, height: 24, borderWidth: 1, borderRadius: 4},
});
