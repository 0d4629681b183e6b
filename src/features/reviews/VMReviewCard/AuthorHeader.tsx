import {StyleSheet, View} from 'react-native';

import {themeStyles} from '@/theme/palettes';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getShortName} from '@/utils/labels';

interface AuthorHeaderProps {
  customer: {name: string; alias?: string};
  date: string;
}

/** Author and date. An alias replaces the name. */
export function AuthorHeader({customer: {name, alias}, date}: AuthorHeaderProps) {
  const {colors} = useTheme();
  const shownName = alias || name;
  return (
    <View style={styles.row}>
      <View aria-hidden style={[styles.badge, {backgroundColor: colors.avatarBadge}]}>
        <Text variant="label" style={styles.initials}>
          {getShortName(shownName)}
        </Text>
      </View>
      <View style={styles.texts}>
        <Text variant="label" numberOfLines={2}>
          {shownName}
        </Text>
        <Text variant="caption" tone="muted">
          {date}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  badge: {width: 35, height: 35, borderRadius: 17.5, alignItems: 'center', justifyContent: 'center'},
  // The badge is light in dark mode too.
  initials: {color: themeStyles.darkGray},
  texts: {flex: 1},
});
