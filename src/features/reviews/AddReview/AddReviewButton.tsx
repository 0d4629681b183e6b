import {t} from '@/i18n';

import {BottomButton} from '../BottomButton';
import {AddReviewSheet} from './AddReviewSheet';
import {useAddReview} from './useAddReview';

interface AddReviewButtonProps {
  productSKU: string;
  productId?: number;
}

/** The bottom button of review screens, which opens the form for a new review. */
export function AddReviewButton({productSKU, productId}: AddReviewButtonProps) {
  const adding = useAddReview(productSKU, productId ?? '');
  return (
    <>
      <BottomButton title={t('product:addAReview')} loading={adding.isChecking} onPress={adding.start} />
      <AddReviewSheet
        isOpen={adding.isOpen}
        subject={{productSKU, productID: productId}}
        onClose={adding.close}
      />
    </>
  );
}
