import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import type {FintaraInstalmentOption} from '@/models/payments';
import {leafCorners} from '@/theme/leafCorners';
import {useTheme} from '@/theme/useTheme';

import {MonthlyRate} from './MonthlyRate';

interface FintaraRateCardProps {
  item: FintaraInstalmentOption;
  isSelected: boolean;
  promoLabel: string;
  onPress: () => void;
}

/** One of the rates to choose from. */
export function FintaraRateCard({item, isSelected, promoLabel, onPress}: FintaraRateCardProps) {
  const {colors, roles} = useTheme();
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      testID={`Fintara/Rate/${item.installment_no}`}
      style={[styles.card, {borderColor: isSelected ? colors.primaryColor : roles.divider}]}
      onPress={onPress}
    >
      <MonthlyRate rate={item} isSelected={isSelected} promoLabel={promoLabel} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {flexGrow: 1, alignItems: 'center', overflow: 'hidden', borderWidth: 1, ...leafCorners},
});
