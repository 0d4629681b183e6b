import {Controller, type Control} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {TextLink} from '@/components/TextLink/TextLink';
import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {fonts} from '@/theme/fonts';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {requiredMessage} from '../form/reviewRules';
import type {ReviewValues} from './useReviewForm';

interface AgreementRowProps {
  control: Control<ReviewValues>;
  name: 'terms' | 'gdpr';
  text: string;
  /** The linked document. */
  linkText: string;
  onPressLink: () => void;
  testID: string;
}

/** A required checkbox with a link. */
export function AgreementRow({control, name, text, linkText, onPressLink, testID}: AgreementRowProps) {
  const {colors} = useTheme();
  return (
    <Controller
      control={control}
      name={name}
      rules={{validate: isGiven => isGiven || requiredMessage()}}
      render={({field: {value, onChange}, fieldState: {error}}) => (
        <View>
          <View style={styles.row}>
            <VMCheckbox
              checked={value}
              color={colors.green}
              testID={testID}
              accessibilityLabel={`${text} ${linkText}`}
              onPress={() => onChange(!value)}
            />
            <Text variant="body" suppressHighlighting style={styles.text} onPress={() => onChange(!value)}>
              {text}{' '}
              <TextLink
                testID={`${testID}/Link`}
                style={[styles.link, {color: colors.primaryColor}]}
                onPress={onPressLink}
              >
                {linkText}
              </TextLink>
              <Text style={{color: colors.primaryColor}}> *</Text>
            </Text>
          </View>
          {error && (
            <Text variant="caption" tone="error" accessibilityLiveRegion="polite" style={styles.error}>
              {error.message}
            </Text>
          )}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, minHeight: 44},
  text: {flex: 1},
  link: {fontFamily: fonts.boldFont},
  error: {marginBottom: 4},
});
