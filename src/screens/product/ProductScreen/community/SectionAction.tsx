import {StyleSheet} from 'react-native';

import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface SectionActionProps {
  children: string;
  isBusy?: boolean;
  /** Adds a divider above. */
  hasDivider: boolean;
  testID: string;
  onPress: () => void;
}

/** The link in the last row of a card. */
export function SectionAction({children, isBusy = false, hasDivider, testID, onPress}: SectionActionProps) {
  const {colors, roles} = useTheme();
  return (
    <Touchable
      ignoresDoubleTap
      label={children}
      testID={testID}
      disabled={isBusy}
      aria-busy={isBusy}
      style={[styles.row, hasDivider && {borderTopWidth: 1, borderTopColor: roles.divider}]}
      onPress={onPress}
    >
      {isBusy ? (
        <LottieAnimation width={40} height={40} />
      ) : (
        <>
          <Text variant="label">{children}</Text>
          <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SMALL_SIZE,
    minHeight: 50,
    paddingHorizontal: DEFAULT_SIZE,
  },
});
