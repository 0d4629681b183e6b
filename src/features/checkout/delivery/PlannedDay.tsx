import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {SelectDate} from '@/components/SelectDate/SelectDate';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import {ModalNames} from '@/navigation/sheetNames';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {formatPlannedDate} from './formatPlannedDate';

interface PlannedDayProps {
  /** Whether the shopper wants to choose a day. */
  isTicked: boolean;
  onToggle: () => void;
  day: string | null;
  onSelectDay: (day: string) => void;
  disabled?: boolean;
}

/** A checkbox and date picker for a planned delivery day. */
export function PlannedDay({isTicked, onToggle, day, onSelectDay, disabled = false}: PlannedDayProps) {
  const {roles} = useTheme();
  const offer = useSelector(getCartInfoState).cart?.planned_shipping;
  const [isPickerOpen, setIsPickerOpen] = useState(false);

  return (
    <>
      <Touchable
        role="checkbox"
        aria-checked={isTicked}
        disabled={disabled}
        testID="Delivery/Planned"
        style={styles.row}
        onPress={onToggle}
      >
        <VMIconFont name={isTicked ? 'checkbox-active' : 'checkbox-empty'} size={20} color={roles.text} />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Icons.CalendarHeatmap width={18} height={18} fill={roles.text} />
            <Text variant="label" style={styles.titleText}>
              {t('basket:checkout:plannedShipping:title', {shippingTax: offer?.tax})}
            </Text>
          </View>
          <Text variant="caption">{t('basket:checkout:plannedShipping:info')}</Text>
        </View>
      </Touchable>
      {isTicked && (
        <Touchable
          disabled={disabled}
          testID="Delivery/Day"
          style={[styles.day, !day && styles.noDay, {borderTopColor: roles.divider}]}
          onPress={() => setIsPickerOpen(true)}
        >
          {day && <Text variant="title">{formatPlannedDate(day)}</Text>}
          <Text variant={day ? 'body' : 'label'} tone="primary">
            {day
              ? t('basket:checkout:plannedShipping:modifyButton')
              : t('basket:checkout:plannedShipping:button')}
          </Text>
        </Touchable>
      )}
      <BottomModal
        white
        name={ModalNames.ChoosePlannedShipping}
        visible={isPickerOpen}
        onClose={() => setIsPickerOpen(false)}
      >
        <SelectDate
          availableDays={offer?.additional_delivery_dates}
          selectedDay={day}
          selectDate={onSelectDay}
          onClose={() => setIsPickerOpen(false)}
        />
      </BottomModal>
    </>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  texts: {flex: 1, gap: 4},
  title: {flexDirection: 'row', alignItems: 'center', gap: 6},
  titleText: {flexShrink: 1},
  day: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: DEFAULT_SIZE,
    borderTopWidth: 1,
  },
  noDay: {justifyContent: 'center'},
});
