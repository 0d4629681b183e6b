import type {RefObject} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import type {SheetHandle} from '@/components/sheet/Sheet';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {ScreenRoutes} from '@/navigation/routes';
import {disableReturnToReservation} from '@/state/reservation/actions';
import {getReturnToReservationFlow} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {openOverTabs} from './openOverTabs';

interface SuccessResetPasswordProps {
  /** What the button does, unless the password was forgotten during a reservation, to which it leads back. */
  gotoLogin: () => void;
  buttonText?: string;
  successText?: string;
  /** The sheet around it, when that is closed by its handle. */
  successRef?: RefObject<SheetHandle | null>;
}

/** What a sheet holds that tells of a new password. */
export function SuccessResetPassword({
  gotoLogin,
  buttonText = 'Login',
  successText = 'Ti-ai setat noua parola. Logheaza-te pentru a accesa contul tau.',
  successRef,
}: SuccessResetPasswordProps) {
  const dispatch = useAppDispatch();
  const returnsToReservation = useSelector(getReturnToReservationFlow);

  const goOn = () => {
    if (returnsToReservation) {
      successRef?.current?.dismiss();
      dispatch(disableReturnToReservation());
      openOverTabs(ScreenRoutes.ReservationAuthScreen);
    } else {
      gotoLogin();
    }
  };

  return (
    <View style={styles.content}>
      <Icons.Success />
      <Text variant="title" accessibilityRole="header">
        {t('resetPassword:successTitle')}
      </Text>
      <Text variant="body" style={styles.message}>
        {successText}
      </Text>
      <VMButton look="filled" size="medium" accessabilityLabel="ResetPassword/Continue" onPress={goOn}>
        {buttonText}
      </VMButton>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: DEFAULT_SIZE, padding: MEDIUM_SIZE},
  message: {marginBottom: 5, textAlign: 'center'},
});
