/*
 * Wraps the form for a forgotten password in a named bottom sheet that the parent opens and
 * closes.
 */
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {ModalNames} from '@/navigation/sheetNames';

import {RecoverPassword, type RecoverPasswordProps} from './RecoverPassword';

interface RecoverPasswordSheetProps extends Pick<RecoverPasswordProps, 'fromReservation'> {
  isOpen: boolean;
  onClose: () => void;
  /** Initial e-mail, from the sign-in form. */
  defaultEmail: string;
}

/**
 * No `recoverPasswordRef` is passed on, so the parent has to clear `isOpen` in `onClose`. That
 * callback serves both the sheet and the closed message.
 */
export const RecoverPasswordSheet = ({
  isOpen,
  onClose,
  defaultEmail,
  fromReservation,
}: RecoverPasswordSheetProps) => (
  <BottomModal white name={ModalNames.RecoverPassword} visible={isOpen} onClose={onClose}>
    <RecoverPassword defaultEmail={defaultEmail} fromReservation={fromReservation} onClose={onClose} />
  </BottomModal>
);
