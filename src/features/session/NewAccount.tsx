/*
 * Shows a fixed card with a title, an explanation and four starred benefits. It keeps no state and
 * makes no requests; the caller can only adjust the style.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** Tells guests about the account that was created with their order or reservation. */
export function NewAccount({style}: {style?: StyleProp<ViewStyle>}) {
  const {colors} = useTheme();
  // Looked up during rendering, not when the module loads. The texts also serve as React keys
  // below, so no two of them may be the same in any translation.
  const benefits = [
    t('newAccount:benefitOne'),
    t('newAccount:benefitTwo'),
    t('newAccount:benefitThree'),
    t('newAccount:benefitFour'),
  ];
  return (
    <CardFrame style={[styles.card, style]}>
      <Text variant="heading" accessibilityRole="header">
        {t('newAccount:title')}
      </Text>
      <Text variant="body">{t('newAccount:info')}</Text>
      <Text variant="label">{t('newAccount:benefitsTitle')}</Text>
      {benefits.map(benefit => (
        <View key={benefit} style={styles.row}>
          <VMIconFont name="star" size={10} color={colors.primaryColor} style={styles.star} />
          <Text variant="body" style={styles.benefit}>
            {benefit}
          </Text>
        </View>
      ))}
    </CardFrame>
  );
}

/**
 * `flex: 1` lets a long benefit wrap beside its star, and the star's top margin moves it down
 * towards the first line of text.
 */
const styles = StyleSheet.create({
  card: {alignSelf: 'stretch', gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  row: {flexDirection: 'row', gap: DEFAULT_SIZE},
  star: {marginTop: 5},
  benefit: {flex: 1},
});
