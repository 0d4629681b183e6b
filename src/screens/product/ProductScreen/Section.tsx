import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {t} from '@/i18n';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface SectionProps {
  title: string;
  /** Shown behind the title, such as "(3 produse)". */
  count?: string;
  testID?: string;
  children: ReactNode;
}

export const productCount = (numberOfProducts: number) =>
  numberOfProducts === 1 ? t('product:singleProduct') : t('product:numberOfProducts', {numberOfProducts});

/** A titled section of the product page. */
export function Section({title, count, testID, children}: SectionProps) {
  return (
    <View testID={testID}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {title}
        {/* A separate text, so that the count wraps as a whole. */}
        {count && <Text variant="body"> {count.replaceAll(' ', '\u00a0')}</Text>}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  title: {marginBottom: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
});
