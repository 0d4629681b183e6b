/*
 * Lays out the form for a new review, while useReviewForm holds its values and photos and sends
 * them. The kind of subject decides what is shown: a product review has a required title with
 * suggestions, a link to the questions and photos, while a seller review has an optional title and
 * none of these. Both need the two consents. The links to the legal pages hand the input to the
 * owner of the sheet before navigating, so that it can come back later as a draft.
 */
import {Keyboard, StyleSheet, View} from 'react-native';

import {FormTextField} from '@/components/form/FormTextField';
import {SheetForm} from '@/components/form/SheetForm';
import {TextLink} from '@/components/TextLink/TextLink';
import {UploadImage} from '@/features/photos/UploadImage';
import {t} from '@/i18n';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {AgreementRow} from './AgreementRow';
import {TitleSuggestions} from './TitleSuggestions';
import {type ReviewDraft, type ReviewFormOptions, useReviewForm} from './useReviewForm';
import {RatingField} from '../form/RatingField';
import {contentField, titleRules} from '../form/reviewFields';
import {MOST_PHOTOS} from '../photos/reviewPhotos';

/**
 * The inherited options go to useReviewForm unchanged; only onMinimize is handled here.
 */
interface VMAddReviewPopupProps extends ReviewFormOptions {
  /** Closes the form to open the terms. The input is kept for the way back. */
  onMinimize: (draft: ReviewDraft) => void;
}

/** The form for reviewing a product or seller. Check the customer's eligibility before opening it. */
export function VMAddReviewPopup({onMinimize, ...options}: VMAddReviewPopupProps) {
  // onClose is used here by the back button and the questions link, and also reaches the hook,
  // which passes it on to the sending of the form.
  const {subject, onClose} = options;
  const {colors} = useTheme();
  const {form, photos, addPhoto, removePhoto, isSending, send, getDraft} = useReviewForm(options);
  const {control} = form;
  // Undefined means that a seller is reviewed. The conditions below test this value, so a new
  // field only for products should depend on it too.
  const productSKU = 'productSKU' in subject ? subject.productSKU : undefined;

  // Opens a legal page from a consent link and keeps what was written.
  const read = (page: 'TermsAndConditions' | 'GeneralDataProtectionRegulation') => {
    // Not while sending: a sent review must not be restored as a draft.
    if (!isSending) {
      // The draft is taken without validation, so half-written text, ticked boxes and photos are
      // all kept. It has to be handed over before leaving for the page.
      onMinimize(getDraft());
      navigateTo(page);
    }
  };

  return (
    <SheetForm
      control={control}
      title={t('product:addReview')}
      secondaryButton={t('misc:back')}
      onPressSecondaryButton={onClose}
      primaryButton={t('product:sendYourReview')}
      loading={isSending}
      onPressPrimaryButton={send}
    >
      <RatingField control={control} name="rating" />
      <FormTextField
        control={control}
        name="title"
        rules={productSKU === undefined ? undefined : titleRules}
        required={productSKU !== undefined}
        autoCapitalize="sentences"
        labelText={t('product:addReviewFormStrings:reviewTitle:label')}
        subtitle={
          productSKU === undefined ? undefined : t('product:addReviewFormStrings:reviewTitle:subTitle')
        }
        placeholderText={t('product:addReviewFormStrings:reviewTitle:placeholder')}
        testID="AddReview/Title"
      />
      {productSKU !== undefined && (
        <TitleSuggestions
          onChoose={title => {
            // The title field may still have the focus, as the suggestions can be tapped with the
            // keyboard open.
            Keyboard.dismiss();
            // By default setValue doesn't validate. Without shouldValidate, an earlier error, such
            // as the one for the too short "Bu", would stay under a valid title. shouldDirty marks
            // the field as changed, as typing would.
            form.setValue('title', title, {shouldValidate: true, shouldDirty: true});
          }}
        />
      )}
      <FormTextField control={control} {...contentField} testID="AddReview/Content" />
      {productSKU !== undefined && (
        <>
          <Text variant="body" style={styles.paragraph}>
            {t('product:addReviewFormStrings:reviewInfo')}{' '}
            <TextLink
              testID="AddReview/Questions"
              style={[styles.link, {color: colors.primaryColor}]}
              onPress={() => {
                // Unlike the legal links, this one really closes the form. No draft is handed
                // over, and AddReviewSheet drops the one it may still hold.
                onClose();
                navigateTo(ScreenRoutes.QuestionsScreen, {productSKU});
              }}
            >
              {t('product:questions:title')}
            </TextLink>
            .
          </Text>
          <View style={styles.paragraph}>
            <UploadImage
              size="small"
              caption={t('product:addReviewFormStrings:imageUpload:title')}
              note={t('product:addReviewFormStrings:imageUpload:subtitle')}
              most={MOST_PHOTOS}
              photos={photos}
              onAdd={addPhoto}
              onRemove={removePhoto}
            />
          </View>
        </>
      )}
      <AgreementRow
        control={control}
        name="terms"
        text={t('product:addReviewFormStrings:reviewCheckbox')}
        linkText={t('register:termsAndConditions')}
        testID="acceptTermsButton"
        onPressLink={() => read(ScreenRoutes.TermsAndConditions)}
      />
      <AgreementRow
        control={control}
        name="gdpr"
        text={t('product:addReviewFormStrings:reviewGDPRCheckbox')}
        linkText={t('product:addReviewFormStrings:reviewGDPRLink')}
        testID="gdprButton"
        onPressLink={() => read(ScreenRoutes.GeneralDataProtectionRegulation)}
      />
    </SheetForm>
  );
}

const styles = StyleSheet.create({
  paragraph: {marginBottom: DEFAULT_SIZE},
  link: {fontFamily: fonts.boldFont},
});
