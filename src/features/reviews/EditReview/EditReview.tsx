/*
 * Lays out the form for changing an existing review, with title, stars, content and photos.
 * useEditReview supplies the form state, the photo actions and the saving, and this component only
 * connects them to the fields. The title rules, the content field and the photo limit are shared
 * with the form for new reviews, so changing one of them affects both. Unlike there, the title is
 * required in every case and no consents are asked for.
 */
import {FormTextField} from '@/components/form/FormTextField';
import {SheetForm} from '@/components/form/SheetForm';
import {UploadImage} from '@/features/photos/UploadImage';
import {t} from '@/i18n';

import {type EditReviewOptions, useEditReview} from './useEditReview';
import {RatingField} from '../form/RatingField';
import {contentField, titleRules} from '../form/reviewFields';
import {MOST_PHOTOS} from '../photos/reviewPhotos';

/** The form for editing one's own review. */
export function EditReview(options: EditReviewOptions) {
  // The options go to the hook as a whole. Only onDismissEditReview is also used here, for the
  // button that leaves without saving.
  const {form, photos, addPhoto, removePhoto, isSaving, save} = useEditReview(options);
  const {control} = form;

  return (
    <SheetForm
      control={control}
      title={t('myAccount:myReviews:reviewCard:editReview')}
      secondaryButton={t('myAccount:myReviews:editReview:declineButton')}
      onPressSecondaryButton={options.onDismissEditReview}
      primaryButton={t('myAccount:myReviews:editReview:saveButton')}
      loading={isSaving}
      onPressPrimaryButton={save}
    >
      <FormTextField
        required
        control={control}
        name="title"
        rules={titleRules}
        autoCapitalize="sentences"
        labelText={t('product:addReviewFormStrings:reviewTitle:label')}
        subtitle={t('product:addReviewFormStrings:reviewTitle:subTitle')}
        placeholderText={t('product:addReviewFormStrings:reviewTitle:placeholder')}
        testID="EditReview/Title"
      />
      <RatingField
        control={control}
        name="rating"
        label={t('myAccount:myReviews:editReview:starsTitleLabel')}
      />
      <FormTextField control={control} {...contentField} testID="EditReview/Content" />
      <UploadImage
        caption={t('myAccount:myReviews:editReview:addPhotosTitleLabel')}
        note={t('product:addReviewFormStrings:imageUpload:subtitle')}
        most={MOST_PHOTOS}
        photos={photos}
        onAdd={addPhoto}
        onRemove={removePhoto}
      />
    </SheetForm>
  );
}
