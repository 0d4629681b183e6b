import {BottomModal} from '@/components/BottomModal/BottomModal';
import {ModalNames} from '@/navigation/routes';

import {RecoverPassword} from './RecoverPassword';

interface RecoverPasswordSheetProps {
  isOpen: boolean;
  onClose: () => void;
  /** What was typed in the form beneath. */
  defaultEmail: string;
}

export const RecoverPasswordSheet = ({isOpen, onClose, defaultEmail}: RecoverPasswordSheetProps) => (
  <BottomModal white name={ModalNames.RecoverPassword} visible={isOpen} onClose={onClose}>
    <RecoverPassword defaultEmail={defaultEmail} onClose={onClose} />
  </BottomModal>
);
