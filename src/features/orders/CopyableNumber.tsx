import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {copyWithNotice} from '@/components/Toast/copyWithNotice';
import {Touchable} from '@/components/Touchable/Touchable';
import {touchArea} from '@/platform/touchArea';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface CopyableNumberProps {
  /** What kind of number it is. */
  name: string;
  children: string;
}

/** A number that is copied when it is pressed. */
export const CopyableNumber = ({name, children: number}: CopyableNumberProps) => (
  <Touchable
    label={`Copiaza ${name} ${number}`}
    {...touchArea({top: 8, bottom: 8})}
    style={styles.row}
    onPress={() => void copyWithNotice(number)}
  >
    <View aria-hidden>
      <Icons.CopyToClipboard />
    </View>
    <Text variant="label" style={styles.number}>
      {number}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  number: {flexShrink: 1},
});
