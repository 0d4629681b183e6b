/*
 * Renders one consent of the review form, bound by its name to a boolean of ReviewValues. The
 * visible line consists of text, a link and a star, so the checkbox also gets text and link text
 * joined as one plain label. The form decides what the link opens.
 */
import type {Control} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {FormCheckbox} from '@/components/form/FormCheckbox';
import {TextLink} from '@/components/TextLink/TextLink';
import {fonts} from '@/theme/fonts';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import type {ReviewValues} from './useReviewForm';

interface AgreementRowProps {
  control: Control<ReviewValues>;
  name: 'terms' | 'gdpr';
  text: string;
  /** The linked document. */
  linkText: string;
  onPressLink: () => void;
  /**
   * Identifies the checkbox. The link gets the same ID with a suffix, such as "gdprButton/Link".
   */
  testID: string;
}

/** A required checkbox with a link. */
export function AgreementRow({control, name, text, linkText, onPressLink, testID}: AgreementRowProps) {
  const {colors} = useTheme();
  return (
    <View style={styles.row}>
      <FormCheckbox required control={control} name={name} label={`${text} ${linkText}`} testID={testID}>
        {text}{' '}
        <TextLink
          testID={`${testID}/Link`}
          style={[styles.link, {color: colors.primaryColor}]}
          onPress={onPressLink}
        >
          {linkText}
        </TextLink>
        <Text style={{color: colors.primaryColor}}> *</Text>
      </FormCheckbox>
    </View>
  );
}

const styles = StyleSheet.create({row: {marginBottom: SMALL_SIZE}, link: {fontFamily: fonts.boldFont}});
