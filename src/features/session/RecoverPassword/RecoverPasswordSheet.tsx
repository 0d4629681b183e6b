import {BottomModal} from '@/components/BottomModal/BottomModal';
import {ModalNames} from '@/navigation/routes';

import {RecoverPassword} from './RecoverPassword';

interface RecoverPasswordSheetProps {
  isOpen: boolean;
  onClose: () => void;
  /** Initial e-mail, from the sign-in form. */
  defaultEmail: string;
}

export const RecoverPasswordSheet = ({isOpen, onClose, defaultEmail}: RecoverPasswordSheetProps) => (
  <BottomModal white name={ModalNames.RecoverPassword} visible={isOpen} onClose={onClose}>
    <RecoverPassword defaultEmail={defaultEmail} onClose={onClose} />
  </BottomModal>
);
