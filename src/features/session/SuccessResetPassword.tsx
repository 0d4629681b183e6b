import type {RefObject} from 'react';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import type {SheetHandle} from '@/components/sheet/Sheet';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {ScreenRoutes} from '@/navigation/routes';
import {disableReturnToReservation} from '@/state/older/reservation/actions';
import {getReturnToReservationFlow} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

import {openOverTabs} from './openOverTabs';
import {OutcomeContent} from './OutcomeContent';

interface SuccessResetPasswordProps {
  /** Called by the button, unless it returns to the store reservation from which the reset was started. */
  gotoLogin: () => void;
  buttonText?: string;
  successText?: string;
  /** Ref of the surrounding sheet, for closing it. */
  successRef?: RefObject<SheetHandle | null>;
}

/** The content of the sheet that confirms a new password. */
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
    <OutcomeContent icon={<Icons.Success />} title={t('resetPassword:successTitle')} message={successText}>
      <VMButton look="filled" size="medium" accessabilityLabel="ResetPassword/Continue" onPress={goOn}>
        {buttonText}
      </VMButton>
    </OutcomeContent>
  );
}
