/*
 * Gives the header's buttons a common size and touch area, and names their test IDs.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {touchArea} from '@/platform/touchArea';

/**
 * Tests look these values up as plain strings, such as "Header/Back", so renaming one breaks them
 * without a type error.
 */
export enum HeaderTestIds {
  Back = 'Header/Back',
  Search = 'Header/Search',
  Rotate = 'Header/Rotate',
  Share = 'Header/Share',
  Cancel = 'Header/Cancel',
}

interface HeaderButtonProps {
  testID: HeaderTestIds;
  children: ReactNode;
  /** For screen readers, when the button has no text. */
  label?: string;
  onPress?: () => void;
  onLongPress?: () => void;
}

/**
 * `onPress` is wrapped, so handlers get no event and may be left out; `onLongPress` is passed on
 * as it is.
 */
export function HeaderButton({testID, children, label, onPress, onLongPress}: HeaderButtonProps) {
  return (
    <Touchable
      label={label}
      testID={testID}
      {...touchArea({left: 5, right: 5})}
      style={styles.button}
      onPress={() => onPress?.()}
      onLongPress={onLongPress}
    >
      {children}
    </Touchable>
  );
}

/**
 * The height equals that of the collapsed header bar, `HEIGHT` in VMHeader, so that a button fills
 * it from top to bottom.
 */
const styles = StyleSheet.create({
  button: {minWidth: 40, height: 50, alignItems: 'center', justifyContent: 'center'},
});
