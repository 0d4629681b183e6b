/*
 * Draws a box with a minus, the caller's content and a plus. It keeps no state and knows no
 * quantity: whether a handler is given decides both if a button can be pressed and if its icon is
 * faded. Limits such as a minimum or the stock are therefore the caller's task, expressed by
 * leaving a handler out.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {useTheme} from '@/theme/useTheme';

interface StepperProps {
  /** Without it the minus is disabled. */
  onDecrease?: () => void;
  /** Without it the plus is disabled. */
  onIncrease?: () => void;
  /** At a quantity of 1: a bin replaces the minus. */
  isDeleting?: boolean;
  /**
   * Prefix of both buttons' ids: "Cart" gives "Cart/Minus" and "Cart/Plus".
   */
  testID: string;
  /** The quantity. */
  children: ReactNode;
}

/** Minus, a quantity and plus. */
export function Stepper({onDecrease, onIncrease, isDeleting = false, testID, children}: StepperProps) {
  const {roles} = useTheme();
  // The bin changes only the icon and the label. A press still calls onDecrease, so a caller that
  // sets isDeleting must pass a handler that suits it.
  return (
    <View style={[styles.box, {borderColor: roles.fieldBorder, backgroundColor: roles.field}]}>
      <Touchable
        label={isDeleting ? 'Sterge' : 'Mai putin'}
        disabled={!onDecrease}
        testID={`${testID}/Minus`}
        style={styles.step}
        onPress={onDecrease}
      >
        <VMIconFont
          name={isDeleting ? 'delete' : 'minus'}
          size={18}
          color={roles.text}
          style={!onDecrease && styles.disabled}
        />
      </Touchable>
      {children}
      <Touchable
        label="Mai mult"
        disabled={!onIncrease}
        testID={`${testID}/Plus`}
        style={styles.step}
        onPress={onIncrease}
      >
        <VMIconFont name="plus" size={18} color={roles.text} style={!onIncrease && styles.disabled} />
      </Touchable>
    </View>
  );
}

/**
 * The steps fill the height of the box, so the touch area is much larger than the icon of 18.
 */
const styles = StyleSheet.create({
  box: {height: 40, flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: 6},
  disabled: {opacity: 0.35},
  step: {width: 38, height: '100%', alignItems: 'center', justifyContent: 'center'},
});
