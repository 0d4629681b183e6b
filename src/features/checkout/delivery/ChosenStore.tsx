import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {VMStoreSchedule} from '@/features/stores/VMStoreSchedule';
import {t} from '@/i18n';
import type {Store} from '@/models/stores';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface ChosenStoreProps {
  store: Store | null | undefined;
  /** Marks it as the favourite store. */
  isFavorite?: boolean;
}

/** The pickup store with its opening hours. */
export function ChosenStore({store, isFavorite = false}: ChosenStoreProps) {
  const {colors} = useTheme();
  return store ? (
    <View testID="Delivery/Store" style={styles.store}>
      {!!store.name && (
        <Text variant="label" accessibilityLabel={store.name}>
          {store.name.toUpperCase()}
        </Text>
      )}
      {isFavorite && (
        <View style={styles.favorite}>
          <Icons.LocationHeart width={14} height={14} fill={colors.primaryColor} />
          <Text variant="caption">magazin favorit</Text>
        </View>
      )}
      <Text variant="body">{store.address}</Text>
      <VMStoreSchedule store={store} />
    </View>
  ) : (
    <Text variant="body" style={styles.nothing}>
      {t('basket:chooseStore:unavailable')}
    </Text>
  );
}

const styles = StyleSheet.create({
  store: {gap: 4, padding: DEFAULT_SIZE},
  favorite: {flexDirection: 'row', alignItems: 'center', gap: 5},
  nothing: {padding: DEFAULT_SIZE, textAlign: 'center'},
});
