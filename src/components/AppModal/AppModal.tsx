import {useSyncExternalStore} from 'react';
import {Modal, type ModalProps} from 'react-native';

import {useCloseOnBack} from '@/components/hooks/useCloseOnBack';
import {consentSheet} from '@/platform/consent/openSheet';

interface AppModalProps extends Omit<ModalProps, 'visible'> {
  visible: boolean;
  onRequestClose: () => void;
}

/** React Native's modal, which the browser's Back button closes too, and which waits until the consent sheet is closed. */
export function AppModal({visible, onRequestClose, ...props}: AppModalProps) {
  const isCovered = useSyncExternalStore(consentSheet.subscribe, consentSheet.isOpen);
  useCloseOnBack(visible, onRequestClose);
  return <Modal visible={visible && !isCovered} onRequestClose={onRequestClose} {...props} />;
}
