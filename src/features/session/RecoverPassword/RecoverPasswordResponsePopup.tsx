/*
 * Shows the outcome of a reset request with a single button for closing it. Whether it is open is
 * decided by the parent, which is told about closing through `onCancel`.
 */
import {Icons} from '@/brands/Icons';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';

import {OutcomeContent} from '../OutcomeContent';

interface RecoverPasswordResponsePopupProps {
  isOpen: boolean;
  message: string;
  /**
   * Called by the button, and by the sheet only while `isOpen` is true. A close reported after the
   * parent has cleared `isOpen` therefore doesn't call it again.
   */
  onCancel: () => void;
}

/** The backend's message, in a sheet above the one with the form. */
export const RecoverPasswordResponsePopup = ({
  isOpen,
  message,
  onCancel,
}: RecoverPasswordResponsePopupProps) => (
  <BottomModal white visible={isOpen} onClose={() => isOpen && onCancel()}>
    <OutcomeContent icon={<Icons.RecoverPass />} title={t('recoverPassword:title')} message={message}>
      <VMButton look="filled" size="medium" accessabilityLabel="RecoverPass/Close" onPress={onCancel}>
        {t('misc:close')}
      </VMButton>
    </OutcomeContent>
  </BottomModal>
);
