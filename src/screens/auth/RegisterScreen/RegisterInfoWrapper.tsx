/*
 * Shows a panel that lists reasons to register, each with a star beside its translated text. The
 * colours come from the current theme and the rest of the look from the styles at the end.
 */
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {t} from '@/i18n';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * `as const` keeps the literal translation keys, so `t` gets more than a plain string. Each key
 * also serves as the React key of its row, so the entries must stay distinct.
 */
const REASONS = ['register:infoRegister_1', 'register:infoRegister_2', 'register:infoRegister_3'] as const;

/** The advantages of an account. */
export function RegisterInfoWrapper() {
  const {colors, roles} = useTheme();
  return (
    <View style={[styles.panel, {backgroundColor: roles.surface}]}>
      <Text variant="heading" accessibilityRole="header">
        {t('register:infoRegisterTitle')}
      </Text>
      {REASONS.map(reason => (
        <View key={reason} style={styles.reason}>
          <Icons.RedStar width={16} height={16} fill={colors.primaryColor} />
          <Text variant="body" style={styles.text}>
            {t(reason)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {gap: SMALL_SIZE, marginBottom: MEDIUM_SIZE, padding: DEFAULT_SIZE, ...leafCorners},
  reason: {flexDirection: 'row', gap: SMALL_SIZE},
  text: {flex: 1},
});
