/*
 * Lays out a label and its value side by side, with the value aligned to the right. The value is
 * built once and then placed either directly in the row or inside a button, so both forms look
 * alike except for the primary tone.
 */
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';

export interface CardInfoRowProps {
  label?: string;
  /**
   * Null or undefined leaves the value blank but keeps its space; 0 is shown as "0".
   */
  info?: string | number | null;
  infoStyle?: StyleProp<TextStyle>;
  /** Makes the value a button. */
  onPress?: () => void;
  /** What a screen reader says for that button. */
  spokenInfo?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CardInfoRow({label, info, infoStyle, onPress, spokenInfo, containerStyle}: CardInfoRowProps) {
  const value = (
    <Text variant="body" tone={onPress && 'primary'} style={[styles.info, infoStyle]}>
      {info}
    </Text>
  );
  return (
    <View style={[sharedStyles.rowFlex, containerStyle]}>
      <Text variant="body" style={styles.label}>
        {label}
      </Text>
      {onPress ? (
        <Touchable
          label={spokenInfo}
          {...touchArea({top: 10, bottom: 10})}
          style={styles.button}
          onPress={onPress}
        >
          {value}
        </Touchable>
      ) : (
        value
      )}
    </View>
  );
}

/**
 * The button is a flexible row so that the value inside it can fill the remaining width and still
 * align right.
 */
const styles = StyleSheet.create({
  // A long label wraps and leaves space for the value.
  label: {maxWidth: '60%'},
  button: {flex: 1, flexDirection: 'row'},
  info: {flex: 1, marginLeft: SMALL_SIZE, fontFamily: fonts.boldFont, textAlign: 'right'},
});
