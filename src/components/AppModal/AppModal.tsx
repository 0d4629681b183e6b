import {Modal, type ModalProps} from 'react-native';

import {useCloseOnBack} from '@/components/Screen/useCloseOnBack';
import {useModalTurn} from '@/platform/modalTurn';

interface AppModalProps extends Omit<ModalProps, 'visible'> {
  visible: boolean;
  onRequestClose: () => void;
}

/** React Native's modal, which the browser's Back button closes too, and which waits for its turn where only one fits. */
export function AppModal({visible, onRequestClose, ...props}: AppModalProps) {
  const isShown = useModalTurn(visible);
  useCloseOnBack(visible, onRequestClose);
  return <Modal visible={isShown} onRequestClose={onRequestClose} {...props} />;
}
