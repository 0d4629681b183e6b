import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {RadioMark} from './RadioMark';

interface RadioRowProps {
  /** A text, or what else describes the choice. */
  children: ReactNode;
  isChosen: boolean;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** One of several choices. Its group is a View with the accessibility role "radiogroup". */
export const RadioRow = ({children, isChosen, onPress, disabled = false, style, testID}: RadioRowProps) => (
  <Touchable
    role="radio"
    aria-checked={isChosen}
    disabled={disabled}
    testID={testID}
    style={[styles.row, style]}
    onPress={onPress}
  >
    <RadioMark isChecked={isChosen} />
    {typeof children === 'string' ? (
      <Text variant="body" style={styles.content}>
        {children}
      </Text>
    ) : (
      <View style={styles.content}>{children}</View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, minHeight: 44},
  content: {flexShrink: 1},
});
