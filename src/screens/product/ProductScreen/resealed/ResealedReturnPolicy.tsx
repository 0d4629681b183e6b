/*
 * Shows a card with three fixed assurances about open-box products, each a small icon beside its
 * text.
 */
import {StyleSheet, View} from 'react-native';

import {Icons, type IconName} from '@/brands/Icons';
import {CardFrame} from '@/components/Card/CardFrame';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * Each icon has its own width and height because their proportions differ slightly. The icon's
 * name is also the React key, so it must not occur twice. The texts are written here and don't
 * come from the translations.
 */
const ASSURANCES: {icon: IconName; width: number; height: number; text: string}[] = [
  {icon: 'ReturnGaranty', width: 13, height: 13, text: 'Garantia produsului nou'},
  {icon: 'ReturnPeriod', width: 12, height: 13, text: 'Retur gratuit in 14 zile'},
  {icon: 'ProductTested', width: 12, height: 12, text: 'Produsul a fost testat'},
];

/** Return policy and warranty of open-box products. */
export function ResealedReturnPolicy() {
  const {colors} = useTheme();
  return (
    <CardFrame style={styles.card}>
      {ASSURANCES.map(({icon, text, ...size}) => {
        // The rest object holds just width and height, which are spread onto the icon below.
        const Icon = Icons[icon];
        return (
          <View key={icon} style={styles.row}>
            <Icon {...size} fill={colors.resealedGreen} />
            <Text variant="body">{text}</Text>
          </View>
        );
      })}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {gap: 5, paddingVertical: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
});
