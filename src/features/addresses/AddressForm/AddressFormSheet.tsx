import {useWindowDimensions} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {ModalNames} from '@/navigation/sheetNames';

import {AddressForm, type AddressFormProps} from './AddressForm';

interface AddressFormSheetProps extends Omit<AddressFormProps, 'onCloseModal'> {
  isOpen: boolean;
  onClose: () => void;
}

/** The address form in its sheet. It is reset each time the sheet opens. */
export function AddressFormSheet({isOpen, onClose, ...form}: AddressFormSheetProps) {
  const {height} = useWindowDimensions();
  return (
    <BottomModal
      name={ModalNames.AdressFormSheetContent}
      visible={isOpen}
      snapPoints={[height - 100]}
      onClose={onClose}
    >
      <AddressForm {...form} onCloseModal={onClose} />
    </BottomModal>
  );
}
