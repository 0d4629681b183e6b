import {useForm} from 'react-hook-form';

import {Services} from '@/gateway/services/Services';
import type {ProductReview} from '@/models/reviews';
import {logFailure} from '@/state/logFailure';

import {encodePhotos, removedFiles, storedPhotos} from '../photos/reviewPhotos';
import {useUploadImage} from '../photos/useUploadImage';
import {useFormSending} from '../form/useFormSending';

export interface EditReviewOptions {
  review: ProductReview;
  onDismissEditReview: () => void;
  /** Called when the changes have been saved, possibly after the form was closed. */
  onEditedReview: () => void;
}

type ChangedValues = {title: string; rating: number; reviewContent: string};

export function useEditReview({review, onDismissEditReview, onEditedReview}: EditReviewOptions) {
  const {isSending, send} = useFormSending(onDismissEditReview);
  const {title = '', rating, body} = review;
  const form = useForm<ChangedValues>({
    mode: 'onChange',
    defaultValues: {title, rating, reviewContent: body},
  });
  const uploads = useUploadImage(() => storedPhotos(review));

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
      onFailure: error => logFailure('The review could not be changed', error),
    });

  return {form, ...uploads, isSaving: isSending, save: () => void form.handleSubmit(save)()};
}
