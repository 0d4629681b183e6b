import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {t} from '@/i18n';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface SectionProps {
  title: string;
  productsNumber?: number;
  children: ReactNode;
}

const countText = (numberOfProducts: number) =>
  numberOfProducts === 1 ? t('product:singleProduct') : t('product:numberOfProducts', {numberOfProducts});

/** A part of the product page under its title, which may tell how many products there are. */
export function Section({title, productsNumber = 0, children}: SectionProps) {
  return (
    <View>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {title}
        {productsNumber > 0 && <Text variant="body"> {countText(productsNumber)}</Text>}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  title: {marginBottom: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
});
