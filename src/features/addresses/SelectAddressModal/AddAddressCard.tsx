import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** The sheet closes first: it would stay above the screen that opens. */
const CLOSING_TIME = 300; // ms

/** Leads to the account's addresses, where new ones are added. */
export function AddAddressCard({onPress}: {onPress: () => void}) {
  const {colors, roles} = useTheme();
  return (
    <Touchable
      ignoresDoubleTap
      testID="SelectAddress/Add"
      onPress={() => {
        onPress();
        setTimeout(() => navigateTo(ScreenRoutes.MyAddresses), CLOSING_TIME);
      }}
      style={[styles.card, sharedStyles.cardShadow, {backgroundColor: roles.surface}]}
    >
      <VMIconFont name="plus" size={20} color={colors.primaryColor} />
      <Text variant="label">Adauga adresa noua</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    padding: DEFAULT_SIZE,
    marginBottom: SMALL_SIZE,
    ...leafCorners,
  },
});
