import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {leafCorners} from '@/theme/leafCorners';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {displayLocalCurrencyName} from '@/utils/prices';

interface DonationSumsProps {
  sums: readonly number[];
  chosen: number | undefined;
  onPress: (sum: number) => void;
}

/** The amounts that the shop suggests. */
export function DonationSums({sums, chosen, onPress}: DonationSumsProps) {
  const {colors, roles} = useTheme();
  return (
    <View style={styles.row}>
      {sums.map(sum => {
        const isChosen = sum === chosen;
        return (
          <Touchable
            key={sum}
            isPressed={isChosen}
            testID="Donation/Sum"
            style={[
              styles.sum,
              {
                backgroundColor: roles.field,
                borderColor: isChosen ? colors.primaryColor : roles.fieldBorder,
              },
            ]}
            onPress={() => onPress(sum)}
          >
            <Text variant={isChosen ? 'label' : 'body'} tone={isChosen ? 'primary' : 'normal'}>
              {sum} {displayLocalCurrencyName(sum)}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: SMALL_SIZE},
  sum: {flex: 1, height: 48, alignItems: 'center', justifyContent: 'center', borderWidth: 1, ...leafCorners},
});
