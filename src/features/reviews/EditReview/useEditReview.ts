import {useState} from 'react';
import {useForm} from 'react-hook-form';

import {useLock} from '@/features/requests/useLock';
import {Services} from '@/gateway/services/Services';
import type {ProductReview} from '@/models/reviews';
import {logFailure} from '@/state/logFailure';

import {encodePhotos, removedFiles, storedPhotos} from '../photos/reviewPhotos';
import {useUploadImage} from '../photos/useUploadImage';
import {useIsMounted} from '../useIsMounted';

export interface EditReviewOptions {
  review: ProductReview;
  onDismissEditReview: () => void;
  /** The changes are saved, perhaps after the form was closed. */
  onEditedReview: () => void;
}

type ChangedValues = {title: string; rating: number; reviewContent: string};

export function useEditReview({review, onDismissEditReview, onEditedReview}: EditReviewOptions) {
  const isMounted = useIsMounted();
  const lock = useLock();
  const [isSaving, setIsSaving] = useState(false);
  const {title = '', rating, body} = review;
  const form = useForm<ChangedValues>({
    mode: 'onChange',
    defaultValues: {title, rating, reviewContent: body},
  });
  const uploads = useUploadImage(() => storedPhotos(review));

  const save = (values: ChangedValues) =>
    lock(async () => {
      setIsSaving(true);
      try {
        await Services.reviewService.changeOwnReview(review._id, {
          rating: values.rating,
          title: values.title,
          body: values.reviewContent,
          images: encodePhotos(uploads.photos),
          deleteImages: removedFiles(review, uploads.photos),
        });
      } catch (error) {
        logFailure('The review could not be changed', error);
        return;
      } finally {
        setIsSaving(false);
      }
      onEditedReview();
      if (isMounted()) {
        onDismissEditReview();
      }
    });

  return {form, ...uploads, isSaving, save: () => void form.handleSubmit(save)()};
}
