/*
 * Stacks a heading, announced as a header by screen readers, above a framed card that holds
 * whatever children it gets.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface TitledCardProps {
  title: string;
  children: ReactNode;
}

/** A card below its heading. */
export const TitledCard = ({title, children}: TitledCardProps) => (
  <View style={styles.group}>
    <Text variant="heading" accessibilityRole="header">
      {title}
    </Text>
    <CardFrame style={styles.card}>{children}</CardFrame>
  </View>
);

/**
 * The gap of the group parts heading and card; that of the card parts the children from each
 * other.
 */
const styles = StyleSheet.create({
  group: {gap: SMALL_SIZE},
  card: {gap: SMALL_SIZE, paddingVertical: DEFAULT_SIZE, paddingHorizontal: SMALL_SIZE},
});
