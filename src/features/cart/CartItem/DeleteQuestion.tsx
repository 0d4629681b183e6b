import {DeletionSheet} from '@/components/DeletionSheet/DeletionSheet';
import {t} from '@/i18n';

interface DeleteQuestionProps {
  isOpen: boolean;
  onCancel: () => void;
  onConfirm: () => void;
  confirmTestID?: string;
}

/** The dialog that confirms a deletion from the cart. */
export const DeleteQuestion = (props: DeleteQuestionProps) => (
  <DeletionSheet question={t('basket:delete')} confirmTestID="Cart/ConfirmDelete" {...props} />
);
