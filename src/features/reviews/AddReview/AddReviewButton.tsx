import {t} from '@/i18n';

import {BottomButton} from '../BottomButton';
import {AddReviewSheet} from './AddReviewSheet';
import {useAddReview} from './useAddReview';

interface AddReviewButtonProps {
  productSKU: string;
  productId?: number;
}

/** The way to a review of one's own, at the bottom of the screens that show those of others. */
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
