import {useWindowDimensions} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {t} from '@/i18n';
import {ModalNames} from '@/navigation/sheetNames';

import {AFTER_SHEET} from '../afterSheet';
import {VMAddQuestionPopup} from './VMAddQuestionPopup';

interface AddQuestionSheetProps {
  productSKU: string;
  isOpen: boolean;
  onClose: () => void;
}

export function AddQuestionSheet({productSKU, isOpen, onClose}: AddQuestionSheetProps) {
  const {height} = useWindowDimensions();
  const addMessage = useAddMessage();
  return (
    <BottomModal
      white
      name={ModalNames.AddQuestionSheetContent}
      visible={isOpen}
      snapPoints={[Math.min(height - 100, 560)]}
      onClose={onClose}
    >
      <VMAddQuestionPopup
        productSKU={productSKU}
        onBack={onClose}
        onSuccess={() =>
          setTimeout(() => addMessage(t('product:questions:successfulQuestion'), 'success'), AFTER_SHEET)
        }
      />
    </BottomModal>
  );
}
