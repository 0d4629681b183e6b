import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {Touchable} from '@/components/Touchable/Touchable';
import {CheckoutHeading} from '@/features/checkout/CheckoutHeading';
import {t} from '@/i18n';
import {navigateTo} from '@/navigation/navigate';
import type {ScreenRoute} from '@/navigation/routes';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface SummaryCardProps {
  title: string;
  /** The step in which it is changed. */
  step: ScreenRoute;
  children: ReactNode;
}

/** A choice of an earlier step, and the way back there. */
export function SummaryCard({title, step, children}: SummaryCardProps) {
  const {roles} = useTheme();
  return (
    <View style={styles.part}>
      <CheckoutHeading>{title}</CheckoutHeading>
      <CardFrame style={styles.card}>
        {children}
        <Touchable
          ignoresDoubleTap
          label={`${t('basket:checkout:modify')}: ${title}`}
          testID={`Summary/Modify/${step}`}
          style={[styles.modify, {borderTopColor: roles.divider}]}
          onPress={() => navigateTo(step)}
        >
          <Text variant="label" tone="primary">
            {t('basket:checkout:modify')}
          </Text>
        </Touchable>
      </CardFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  part: {gap: 10},
  card: {marginHorizontal: DEFAULT_SIZE},
  modify: {height: 48, alignItems: 'center', justifyContent: 'center', borderTopWidth: 1},
});
