import {useState} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {iconsNames} from '@/brands/iconsNames';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {GeneralInfoPopup} from '@/components/GeneralInfoPopup/GeneralInfoPopup';
import {useChange} from '@/features/requests/useChange';
import {whileLoading} from '@/features/requests/whileLoading';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';

interface AccountDeletionProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Confirms the deletion of the account. The backend then e-mails a link that deletes it. */
export function AccountDeletion({isOpen, onClose}: AccountDeletionProps) {
  const navigation = useAppNavigation();
  const insets = useSafeAreaInsets();
  const [isRequested, setIsRequested] = useState(false);
  const {send} = useChange(() => orvikAxiosInstance.delete('/customer-management/customer'), {
    onDone: () => setIsRequested(true),
    failure: 'Ne pare rau, a aparut o eroare',
  });
  const content = {
    iconName: iconsNames.warning,
    content: t('myAccount:deleteAccount:emailInfoMessage'),
    insets,
  } as const;

  return (
    <>
      <BottomModal white visible={isOpen} onClose={onClose}>
        <GeneralInfoPopup
          {...content}
          title={t('myAccount:deleteAccount:warningTitle')}
          primaryBtn={t('myAccount:deleteAccount:buttons:delete')}
          onPressPrimaryBtn={() => {
            onClose();
            void whileLoading(async () => void (await send()));
          }}
          secondaryBtn={t('myAccount:deleteAccount:buttons:cancel')}
          onPressSecondaryBtn={onClose}
        />
      </BottomModal>
      <BottomModal white visible={isRequested} onClose={() => setIsRequested(false)}>
        <GeneralInfoPopup
          {...content}
          title={t('myAccount:deleteAccount:deletedAccountTitle')}
          primaryBtn={t('myAccount:deleteAccount:buttons:close')}
          onPressPrimaryBtn={() => {
            setIsRequested(false);
            if (navigation.isFocused()) {
              navigation.goBack();
            }
          }}
        />
      </BottomModal>
    </>
  );
}
