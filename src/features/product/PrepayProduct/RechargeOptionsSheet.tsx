/*
 * Lists the top-up options in a bottom sheet as radio rows, with a check mark on the chosen one.
 * The parent owns both the choice and the visibility: a press only reports the option, and the new
 * choice shows once it comes back as a prop.
 */
import {ScrollView, StyleSheet} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {RechargeOption} from '@/models/product';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {formatRechargeOptionName} from './topUpForm';

interface RechargeOptionsSheetProps {
  /**
   * Choosing an option doesn't call onClose, so the parent has to set this to false in onChoose if
   * the sheet should close then.
   */
  visible: boolean;
  options: readonly RechargeOption[];
  chosen?: RechargeOption;
  onChoose: (option: RechargeOption) => void;
  onClose: () => void;
}

export function RechargeOptionsSheet({
  visible,
  options,
  chosen,
  onChoose,
  onClose,
}: RechargeOptionsSheetProps) {
  const {colors, roles} = useTheme();
  return (
    <BottomModal white visible={visible} onClose={onClose}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {t('product:selectOption')}
      </Text>
      <ScrollView style={styles.list} showsVerticalScrollIndicator={false}>
        {options.map((option, position) => {
          // Compared by guid and not by reference, so the choice survives when the options are
          // loaded again as new objects.
          const isChosen = option.guid === chosen?.guid;
          return (
            <Touchable
              key={option.id}
              role="radio"
              aria-checked={isChosen}
              testID="TopUp/Option"
              style={[styles.row, position > 0 && {borderTopWidth: 1, borderTopColor: roles.divider}]}
              onPress={() => onChoose(option)}
            >
              <Text variant="body" style={styles.name}>
                {formatRechargeOptionName(option)}
              </Text>
              {isChosen && <VMIconFont name="checked" size={20} color={colors.primaryColor} />}
            </Touchable>
          );
        })}
      </ScrollView>
    </BottomModal>
  );
}

/**
 * Without flexGrow 0 a short list could stretch beyond its rows. At the minimum height of 50,
 * eight rows fill the 400; from the ninth on the list scrolls.
 */
const styles = StyleSheet.create({
  title: {padding: DEFAULT_SIZE},
  list: {flexGrow: 0, maxHeight: 400, marginBottom: SMALL_SIZE},
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    marginHorizontal: DEFAULT_SIZE,
  },
  name: {flex: 1, paddingVertical: SMALL_SIZE},
});
