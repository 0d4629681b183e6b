import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {FormTextField} from '@/components/form/FormTextField';
import {lengthRules} from '@/components/form/rules';
import {useAppForm} from '@/components/form/useAppForm';
import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {StarPicker} from '@/features/reviews/form/StarPicker';
import {t} from '@/i18n';
import {socialSdk} from '@/platform/socialSdk';
import {storeReview} from '@/platform/storeReview';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {CheckAnimation, StarsAnimation} from './animations';
import {postRating} from './postRating';

/** From this rating on, the customer is asked for an app store review; below it, for feedback to the shop. */
const GOOD_RATING = 4;

const feedbackRules = lengthRules(10, 3000);

/** The steps of the prompt: stars, feedback for a low rating, thanks. */
export function RatingSteps({onClose}: {onClose: () => void}) {
  const [step, setStep] = useState<'rating' | 'feedback' | 'thanks'>('rating');
  const [rating, setRating] = useState(0);
  const form = useAppForm({defaultValues: {reviewContent: ''}});
  const isGood = rating >= GOOD_RATING;

  const send = (text: string) => {
    postRating(rating, text);
    setStep('thanks');
  };
  const goOn = () => {
    if (isGood) {
      send(`recenzie notata cu ${rating} stele`);
    } else if (step === 'rating') {
      setStep('feedback');
    } else {
      send(form.getValues('reviewContent'));
    }
  };
  const writeReview = async () => {
    if (await storeReview.request().catch(() => false)) {
      socialSdk.logEvent('Rated');
      onClose();
    }
  };

  const action = {
    rating: {label: 'Continua', onPress: goOn, isDisabled: rating === 0},
    feedback: {label: 'Continua', onPress: goOn, isDisabled: !form.formState.isValid},
    thanks: {label: isGood ? 'Scrie recenzie' : undefined, onPress: writeReview, isDisabled: false},
  }[step];

  return (
    <View testID="StoreRating" style={styles.content}>
      {step === 'rating' && (
        <>
          <LottieAnimation source={StarsAnimation} width={200} height={120} loop={false} />
          <Text variant="title" accessibilityRole="header" style={styles.text}>
            {t('reviewAppStore:title')}
          </Text>
          <StarPicker rating={rating} size={32} onChange={setRating} />
        </>
      )}
      {step === 'feedback' && (
        <View style={styles.field}>
          <FormTextField
            required
            multiline
            autoCapitalize="sentences"
            control={form.control}
            name="reviewContent"
            rules={feedbackRules}
            labelText={t('reviewAppStore:input')}
            testID="StoreRating/Feedback"
          />
        </View>
      )}
      {step === 'thanks' && (
        <>
          <LottieAnimation source={CheckAnimation} width={80} height={80} loop={false} />
          <Text variant="lead" accessibilityRole="header" style={styles.text}>
            {isGood ? t('reviewAppStore:feedbackText_2') : t('reviewAppStore:feedbackText')}
          </Text>
        </>
      )}
      <VMBottomActionArea
        isFlat
        secondaryButton="Inchide"
        onPressSecondaryButton={onClose}
        primaryButton={action.label}
        primaryButtonAccessibilityLabel="StoreRating/Next"
        isPrimaryButtonDisabled={action.isDisabled}
        onPressPrimaryButton={() => void action.onPress()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: DEFAULT_SIZE, paddingTop: DEFAULT_SIZE},
  text: {paddingHorizontal: MEDIUM_SIZE, textAlign: 'center'},
  field: {alignSelf: 'stretch', paddingHorizontal: MEDIUM_SIZE},
});
