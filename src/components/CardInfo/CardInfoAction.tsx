/*
 * Draws a centred row with a label and an icon beside it, closed off above by a line in the
 * theme's divider colour. The spinner is the last child, so it lies over the label and icon.
 */
import type {ComponentType} from 'react';
import {StyleSheet} from 'react-native';

import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

export interface CardInfoActionProps {
  label?: string;
  /** For screen readers: also says to which record the action belongs. */
  spokenLabel?: string;
  /**
   * Optional: without it a press does nothing. It is called without arguments, so the press event
   * does not reach the handler.
   */
  onPress?: () => void;
  Icon?: ComponentType;
  /**
   * On the right, a missing `Icon` is replaced by an arrow. On the left there is no replacement,
   * so the label stands alone.
   */
  iconPosition?: 'left' | 'right';
  /**
   * Marks the row as busy and shows the spinner, but does not hold back `onPress`. A handler that
   * must not run twice has to check for that itself.
   */
  loading?: boolean;
}

/** The pressable row at the bottom of a card. It can still be pressed while the spinner shows. */
export function CardInfoAction({
  label,
  spokenLabel,
  onPress,
  Icon,
  iconPosition = 'right',
  loading = false,
}: CardInfoActionProps) {
  const {colors, roles} = useTheme();
  const arrow = <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />;

  return (
    <Touchable
      label={spokenLabel}
      aria-busy={loading}
      onPress={() => onPress?.()}
      style={[styles.row, {borderTopColor: roles.innerDivider}]}
    >
      {iconPosition === 'left' && Icon && <Icon />}
      <Text variant="body" style={[styles.label, {color: colors.callToAction}]}>
        {label}
      </Text>
      {iconPosition === 'right' && (Icon ? <Icon /> : arrow)}
      {loading && <SpinnerLayer isPassable />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: SMALL_SIZE,
    borderTopWidth: 1,
  },
  label: {marginHorizontal: SMALL_SIZE, fontFamily: fonts.mediumBoldFont},
});
