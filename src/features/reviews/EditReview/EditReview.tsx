import {Controller} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {FormTextField} from '@/components/form/FormTextField';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {UploadImage} from '../photos/UploadImage';
import {ReviewFormFrame} from '../form/ReviewFormFrame';
import {contentRules, requiredMessage, titleRules} from '../form/reviewRules';
import {ReviewTextField} from '../form/ReviewTextField';
import {StarPicker} from '../form/StarPicker';
import {type EditReviewOptions, useEditReview} from './useEditReview';

/** The form for editing one's own review. */
export function EditReview(options: EditReviewOptions) {
  const {form, photos, addPhoto, removePhoto, isSaving, save} = useEditReview(options);
  const {control} = form;

  return (
    <ReviewFormFrame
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
        rules={titleRules()}
        autoCapitalize="sentences"
        labelText={t('product:addReviewFormStrings:reviewTitle:label')}
        subtitle={t('product:addReviewFormStrings:reviewTitle:subTitle')}
        placeholderText={t('product:addReviewFormStrings:reviewTitle:placeholder')}
        testID="EditReview/Title"
      />
      <Controller
        control={control}
        name="rating"
        rules={{validate: rating => rating > 0 || requiredMessage()}}
        render={({field: {value, onChange}}) => (
          <View style={styles.stars}>
            <Text variant="label">{t('myAccount:myReviews:editReview:starsTitleLabel')}</Text>
            <StarPicker rating={value} size={18} onChange={onChange} />
          </View>
        )}
      />
      <ReviewTextField
        control={control}
        name="reviewContent"
        rules={contentRules()}
        labelText={t('product:addReviewFormStrings:reviewContent:label')}
        subtitle={t('product:addReviewFormStrings:reviewContent:subTitle')}
        placeholderText={t('product:addReviewFormStrings:reviewContent:placeholder')}
        testID="EditReview/Content"
      />
      <UploadImage
        caption={t('myAccount:myReviews:editReview:addPhotosTitleLabel')}
        photos={photos}
        onAdd={addPhoto}
        onRemove={removePhoto}
      />
    </ReviewFormFrame>
  );
}

const styles = StyleSheet.create({
  stars: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginBottom: DEFAULT_SIZE,
  },
});
