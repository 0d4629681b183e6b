import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** Shown above forms with personal data. Its colours are the same in dark mode. */
export const SecureConnectionLabel = () => (
  <View style={styles.badge}>
    <Icons.LockedIcon width={16} height={16} />
    <Text variant="caption" style={styles.text}>
      conexiune securizata
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    width: 168,
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SMALL_SIZE,
    marginLeft: DEFAULT_SIZE,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: '#57C74D',
    backgroundColor: '#BBFBBA',
  },
  text: {color: themeStyles.darkGray},
});
