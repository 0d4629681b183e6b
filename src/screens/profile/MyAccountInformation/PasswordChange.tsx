import {useState} from 'react';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {SuccessResetPassword} from '@/features/session/SuccessResetPassword';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';

import {ChangePassword} from './ChangePassword';

interface PasswordChangeProps {
  isOpen: boolean;
  onClose: () => void;
}

/** The sheet with the password form, and the one that confirms the new password. */
export function PasswordChange({isOpen, onClose}: PasswordChangeProps) {
  const navigation = useAppNavigation();
  const [isDone, setIsDone] = useState(false);
  const leave = () => {
    setIsDone(false);
    if (navigation.isFocused()) {
      navigation.goBack();
    }
  };
  return (
    <>
      <BottomModal white withButtons snapPoints={['90%']} visible={isOpen} onClose={onClose}>
        <ChangePassword
          onCancel={onClose}
          onDone={() => {
            onClose();
            setIsDone(true);
          }}
        />
      </BottomModal>
      <BottomModal white visible={isDone} onClose={leave}>
        <SuccessResetPassword
          gotoLogin={() => setIsDone(false)}
          successText="Ti-ai setat noua parola."
          buttonText={t('misc:close')}
        />
      </BottomModal>
    </>
  );
}
