/*
 * Renders one translated paragraph with the terms link inside it; the spaces around the link count
 * only while they share its line, because JSX drops whitespace at line breaks.
 */
import {StyleSheet} from 'react-native';

import {TermsLink} from '@/components/VMTermsCheckbox/TermsLink';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** What the shopper accepts by ordering. */
export const GDPRAgreement = () => (
  <Text variant="body" style={styles.text}>
    {t('basket:checkout:gdprInfo')} <TermsLink testID="Summary/Terms" /> {t('register:appUsing')}
  </Text>
);

const styles = StyleSheet.create({text: {marginHorizontal: DEFAULT_SIZE, lineHeight: 22}});
