import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {getAuthInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

import {CustomerHeader} from './CustomerHeader';
import {GuestHeader} from './GuestHeader';

/** The card at the top of the account: who is signed in, or the ways in. */
export function VMAccountHeader({onPresentQRcode}: {onPresentQRcode: () => void}) {
  const {roles} = useTheme();
  const {top} = useSafeAreaInsets();
  const customer = useSelector(getAuthInfoState)?.customer;
  const spaceAbove = customer ? MEDIUM_SIZE : DEFAULT_SIZE;
  return (
    <View
      style={[
        styles.card,
        sharedStyles.cardShadow,
        {paddingTop: top + spaceAbove, backgroundColor: roles.surface},
      ]}
    >
      {customer ? <CustomerHeader customer={customer} onPresentQRcode={onPresentQRcode} /> : <GuestHeader />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    zIndex: 1,
    paddingHorizontal: DEFAULT_SIZE,
    paddingBottom: DEFAULT_SIZE,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
});
