/*
 * Draws a centred card with a title and a subtitle of at most three lines each, and a round
 * numbered badge across its top edge.
 */
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * The badge's position, its roundness and the card's padding all derive from this, so they change
 * together.
 */
const BADGE_SIZE = 36;

interface StepCardProps {
  number: number;
  title: string;
  subtitle: string;
}

/** A step of the programme, with its number over the top edge. */
export function StepCard({number, title, subtitle}: StepCardProps) {
  const {colors} = useTheme();
  return (
    <View style={styles.container}>
      <CardFrame style={styles.card}>
        <Text variant="label" numberOfLines={3} style={styles.text}>
          {title}
        </Text>
        <Text variant="body" numberOfLines={3} style={styles.text}>
          {subtitle}
        </Text>
      </CardFrame>
      <View style={[styles.badge, {backgroundColor: colors.primaryColor}]}>
        <Text variant="label" style={{color: themeStyles.white}}>
          {number}
        </Text>
      </View>
    </View>
  );
}

/**
 * The container leaves 18, half the badge, above the card. The badge starts at the top, so its
 * centre lies on the card's edge. The card's own padding first clears the lower 18 and then adds
 * half of MEDIUM_SIZE before the title.
 */
const styles = StyleSheet.create({
  container: {alignItems: 'center', paddingTop: BADGE_SIZE / 2},
  card: {width: '100%', gap: 5, padding: DEFAULT_SIZE, paddingTop: BADGE_SIZE / 2 + MEDIUM_SIZE / 2},
  text: {textAlign: 'center'},
  badge: {
    position: 'absolute',
    top: 0,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
