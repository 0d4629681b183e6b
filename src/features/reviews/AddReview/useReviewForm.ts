import {useAppForm} from '@/components/form/useAppForm';
import {useUploadImage} from '@/features/photos/useUploadImage';
import type {RequestKey} from '@/features/requests/useRequestKey';
import {Services} from '@/gateway/services/Services';
import {getProductInfoStateBySku} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

import {useFormSending} from '../form/useFormSending';
import {encodePhotos, MOST_PHOTOS, type ReviewPhoto, type StoredPhoto} from '../photos/reviewPhotos';
import {reviewKey, toReviewKey} from '../reviewRequests';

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
  /** The stars that were tapped to open the form. */
  preRating?: number;
  draft?: ReviewDraft;
  /** Answers that this review makes old, besides the products that wait for one. */
  refreshes?: readonly RequestKey[];
  onClose: () => void;
  /** Called when the review has been saved, possibly after the form was closed. */
  onSuccess: (wasOpen: boolean) => void;
}

export function useReviewForm({
  subject,
  preRating = 0,
  draft,
  refreshes = [],
  onClose,
  onSuccess,
}: ReviewFormOptions) {
  const store = useAppStore();
  const {isSending, send} = useFormSending(onClose, {
    refreshes: [toReviewKey, ...refreshes],
    key: reviewKey(subject),
  });

  const form = useAppForm<ReviewValues>({
    defaultValues: draft?.values ?? {
      rating: preRating,
      title: '',
      reviewContent: '',
      terms: false,
      gdpr: false,
    },
  });
  const uploads = useUploadImage<StoredPhoto>(MOST_PHOTOS, () => draft?.photos ?? []);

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
    send: () => void form.handleSubmit(sendValues)(),
    getDraft: (): ReviewDraft => ({values: form.getValues(), photos: uploads.photos}),
  };
}
