import {useAppForm} from '@/components/form/useAppForm';
import {useUploadImage} from '@/features/photos/useUploadImage';
import {Services} from '@/gateway/services/Services';
import type {ProductReview} from '@/models/reviews';

import {useFormSending} from '../form/useFormSending';
import {encodePhotos, MOST_PHOTOS, removedFiles, storedPhotos} from '../photos/reviewPhotos';
import {editedReviewKey} from '../reviewRequests';

export interface EditReviewOptions {
  review: ProductReview;
  onDismissEditReview: () => void;
  /** Called when the changes have been saved, possibly after the form was closed. */
  onEditedReview: () => void;
}

type ChangedValues = {title: string; rating: number; reviewContent: string};

export function useEditReview({review, onDismissEditReview, onEditedReview}: EditReviewOptions) {
  const {isSending, send} = useFormSending(onDismissEditReview, {
    key: editedReviewKey(review),
    refreshes: [['own reviews'], ['reviews']],
  });
  const {title = '', rating, body} = review;
  const form = useAppForm<ChangedValues>({
    defaultValues: {title, rating, reviewContent: body},
  });
  const uploads = useUploadImage(MOST_PHOTOS, () => storedPhotos(review));

  const save = (values: ChangedValues) =>
    send({
      request: () =>
        Services.reviewService.changeOwnReview(review._id, {
          rating: values.rating,
          title: values.title,
          body: values.reviewContent,
          images: encodePhotos(uploads.photos),
          deleteImages: removedFiles(review, uploads.photos),
        }),
      onSent: onEditedReview,
    });

  return {form, ...uploads, isSaving: isSending, save: () => void form.handleSubmit(save)()};
}
