import {useRef, useState} from 'react';
import {useWindowDimensions} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useOnReturn} from '@/components/Screen/useOnReturn';
import {t} from '@/i18n';
import {ModalNames} from '@/navigation/routes';

import {AFTER_SHEET} from '../afterSheet';
import type {ReviewDraft, ReviewSubject} from './useReviewForm';
import {VMAddReviewPopup} from './VMAddReviewPopup';

interface AddReviewSheetProps {
  isOpen: boolean;
  onClose: () => void;
  subject: ReviewSubject;
  /** The stars that were tapped to open the form. */
  preRating?: number;
  /** Runs when the customer has closed the message that thanks for the review, unless the form was left before. */
  onThanked?: () => void;
}

/** The review form in its sheet. It comes back with all that was written when the terms have been read. */
export function AddReviewSheet({isOpen, onClose, subject, preRating, onThanked}: AddReviewSheetProps) {
  const {height} = useWindowDimensions();
  const addMessage = useAddMessage();
  const [draft, setDraft] = useState<ReviewDraft>();
  const [isMinimized, setIsMinimized] = useState(false);
  // The sheet reports its closing to the handler of an earlier render, which wouldn't know the state.
  const keepsDraft = useRef(false);
  useOnReturn(() => {
    keepsDraft.current = false;
    setIsMinimized(false);
  });

  const close = () => {
    setDraft(undefined);
    onClose();
  };

  return (
    <BottomModal
      white
      name={ModalNames.AddReview}
      visible={isOpen && !isMinimized}
      snapPoints={[height - 80]}
      onClose={() => keepsDraft.current || close()}
    >
      <VMAddReviewPopup
        subject={subject}
        preRating={preRating}
        draft={draft}
        onClose={close}
        onMinimize={written => {
          keepsDraft.current = true;
          setDraft(written);
          setIsMinimized(true);
        }}
        onSuccess={wasOpen => {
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
