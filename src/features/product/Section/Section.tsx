import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {t} from '@/i18n';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface SectionProps {
  title: string;
  /** How much there is of it, such as "(3 produse)". */
  count?: string;
  testID?: string;
  children: ReactNode;
}

export const productCount = (numberOfProducts: number) =>
  numberOfProducts === 1 ? t('product:singleProduct') : t('product:numberOfProducts', {numberOfProducts});

/** A part of the product page under its title. */
export function Section({title, count, testID, children}: SectionProps) {
  return (
    <View testID={testID}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {title}
        {/* The count stays in one piece where the line is too short for both. */}
        {count && <Text variant="body"> {count.replaceAll(' ', '\u00a0')}</Text>}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  title: {marginBottom: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
});
