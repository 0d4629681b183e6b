import {useWindowDimensions} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import type {ProductReview} from '@/models/reviews';

import {AFTER_SHEET} from '../afterSheet';
import {EditReview} from './EditReview';

interface EditReviewSheetProps {
  review: ProductReview;
  isOpen: boolean;
  onClose: () => void;
  onEdited?: () => void;
  /** False if the review itself shows that it is awaiting approval. */
  hasNotice?: boolean;
}

export function EditReviewSheet({review, isOpen, onClose, onEdited, hasNotice = true}: EditReviewSheetProps) {
  const {height} = useWindowDimensions();
  const addMessage = useAddMessage();
  return (
    <BottomModal white visible={isOpen} snapPoints={[Math.min(height - 100, 640)]} onClose={onClose}>
      <EditReview
        review={review}
        onDismissEditReview={onClose}
        onEditedReview={() => {
          onEdited?.();
          if (hasNotice) {
            setTimeout(() => addMessage('Am trimis recenzia spre aprobare. Multumim!', 'info'), AFTER_SHEET);
          }
        }}
      />
    </BottomModal>
  );
}
