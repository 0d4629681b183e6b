import {Controller} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {FormTextField} from '@/features/session/FormTextField';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {UploadImage} from '../photos/UploadImage';
import {contentRules, requiredMessage, titleRules} from '../reviewRules';
import {ReviewTextField} from '../ReviewTextField';
import {StarPicker} from '../StarPicker';
import {type EditReviewOptions, useEditReview} from './useEditReview';

/** The form in which customers change a review of their own. */
export function EditReview(options: EditReviewOptions) {
  const {form, photos, addPhoto, removePhoto, isSaving, save} = useEditReview(options);
  const {control} = form;

  return (
    <View style={styles.form}>
      <VMKeyboardScrollView
        enableOnAndroid
        extraScrollHeight={70}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Text variant="title" accessibilityRole="header" style={styles.heading}>
          {t('myAccount:myReviews:reviewCard:editReview')}
        </Text>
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
        <Text variant="label" style={styles.caption}>
          {t('myAccount:myReviews:editReview:addPhotosTitleLabel')}{' '}
          <Text variant="caption" tone="faint">
            {t('product:addReviewFormStrings:imageUpload:subtitle')}
          </Text>
        </Text>
        <UploadImage photos={photos} onAdd={addPhoto} onRemove={removePhoto} />
      </VMKeyboardScrollView>
      <VMBottomActionAreaWithLoader
        isFlat
        secondaryButton={t('myAccount:myReviews:editReview:declineButton')}
        onPressSecondaryButton={options.onDismissEditReview}
        primaryButton={t('myAccount:myReviews:editReview:saveButton')}
        loading={isSaving}
        onPressPrimaryButton={save}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: {flex: 1},
  content: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: MEDIUM_SIZE},
  heading: {marginBottom: DEFAULT_SIZE},
  stars: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginBottom: DEFAULT_SIZE,
  },
  caption: {marginBottom: 4},
});
