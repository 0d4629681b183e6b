/*
 * Puts the review form into a bottom sheet, keeps its draft and thanks the customer for a saved
 * review. When the customer opens the terms, the form hands over its input, which is stored here
 * before the sheet is minimized and goes back to the form as its draft. Closing the form discards
 * that draft.
 */
import {useState} from 'react';
import {useWindowDimensions} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useMinimizedSheet} from '@/components/sheet/useMinimizedSheet';
import {t} from '@/i18n';
import {ModalNames} from '@/navigation/sheetNames';

import {AFTER_SHEET} from '../afterSheet';
import type {ReviewDraft, ReviewFormOptions} from './useReviewForm';
import {VMAddReviewPopup} from './VMAddReviewPopup';

interface AddReviewSheetProps extends Pick<ReviewFormOptions, 'subject' | 'preRating' | 'refreshes'> {
  isOpen: boolean;
  onClose: () => void;
  /** Called when the customer closes the thank-you message, unless the form was closed earlier. */
  onThanked?: () => void;
}

/** The review form in a sheet. It keeps its input while the customer reads the terms. */
export function AddReviewSheet({isOpen, onClose, onThanked, ...review}: AddReviewSheetProps) {
  // The sheet leaves 80 free above it: a window 800 high gives a snap point of 720.
  const {height} = useWindowDimensions();
  const addMessage = useAddMessage();
  const [draft, setDraft] = useState<ReviewDraft>();

  const close = () => {
    // Only a real close forgets the input; minimizing must keep it.
    setDraft(undefined);
    onClose();
  };
  const {minimize, sheetProps} = useMinimizedSheet(isOpen, close);

  return (
    <BottomModal white name={ModalNames.AddReview} {...sheetProps} snapPoints={[height - 80]}>
      <VMAddReviewPopup
        {...review}
        draft={draft}
        onClose={close}
        onMinimize={written => {
          setDraft(written);
          minimize();
        }}
        onSuccess={wasOpen => {
          // A customer who closed the form early has moved on, so the message then comes without a
          // follow-up action.
          const onCloseMessage = wasOpen ? onThanked : undefined;
          setTimeout(
            () => addMessage(t('product:successAddReview'), 'success', undefined, undefined, onCloseMessage),
            AFTER_SHEET,
          );
        }}
      />
    </BottomModal>
  );
}
