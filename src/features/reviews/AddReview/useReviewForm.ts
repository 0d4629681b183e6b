import {type FieldErrors, useForm} from 'react-hook-form';

import {Services} from '@/gateway/services/Services';
import {getProductInfoStateBySku} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

import {encodePhotos, type ReviewPhoto} from '../photos/reviewPhotos';
import {useUploadImage} from '../photos/useUploadImage';
import {useFormSending} from '../form/useFormSending';

/** The reviewed product, or the seller of a part of an order. */
export type ReviewSubject =
  {productSKU: string; productID?: number} | {sellerId: number; sellerName: string; orderIncrementId: string};

export type ReviewValues = {
  /** 0: no star chosen yet. */
  rating: number;
  title: string;
  reviewContent: string;
  terms: boolean;
  gdpr: boolean;
};

/** The input to restore. */
export type ReviewDraft = {values: ReviewValues; photos: ReviewPhoto[]};

export interface ReviewFormOptions {
  subject: ReviewSubject;
  preRating?: number;
  draft?: ReviewDraft;
  onClose: () => void;
  /** Called when the review has been saved, possibly after the form was closed. */
  onSuccess: (wasOpen: boolean) => void;
}

export function useReviewForm(
  {subject, preRating = 0, draft, onClose, onSuccess}: ReviewFormOptions,
  showErrors: (errors: FieldErrors<ReviewValues>) => void,
) {
  const store = useAppStore();
  const {isSending, send} = useFormSending(onClose);

  const form = useForm<ReviewValues>({
    mode: 'onChange',
    defaultValues: draft?.values ?? {
      rating: preRating,
      title: '',
      reviewContent: '',
      terms: false,
      gdpr: false,
    },
  });
  const uploads = useUploadImage(() => draft?.photos ?? []);

  const post = ({rating, title, reviewContent}: ReviewValues) => {
    if ('sellerId' in subject) {
      return Services.reviewService.addSellerReview({
        ...subject,
        rating,
        body: reviewContent,
        ...(title && {title}),
      });
    }
    const {productSKU, productID} = subject;
    return Services.reviewService.addProductReview({
      body: reviewContent,
      productId: getProductInfoStateBySku(productSKU)(store.getState())?.product?.id ?? productID,
      rating,
      title,
      terms: true,
      images: encodePhotos(uploads.photos),
      sku: productSKU,
    });
  };

  const sendValues = (values: ReviewValues) => send({request: () => post(values), onSent: onSuccess});

  return {
    form,
    ...uploads,
    isSending,
    send: () => void form.handleSubmit(sendValues, showErrors)(),
    getDraft: (): ReviewDraft => ({values: form.getValues(), photos: uploads.photos}),
  };
}
