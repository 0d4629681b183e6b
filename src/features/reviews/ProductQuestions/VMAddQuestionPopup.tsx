import {useForm} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {getProductInfoStateBySku} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {ReviewFormFrame} from '../form/ReviewFormFrame';
import {lengthRules} from '../form/reviewRules';
import {ReviewTextField} from '../form/ReviewTextField';
import {useFormSending} from '../form/useFormSending';

const HINTS = ['product:questions:info1', 'product:questions:info2', 'product:questions:info3'] as const;

interface VMAddQuestionPopupProps {
  productSKU: string;
  onBack: () => void;
  /** Called when the question has been saved, possibly after the form was closed. */
  onSuccess: () => void;
}

export function VMAddQuestionPopup({productSKU, onBack, onSuccess}: VMAddQuestionPopupProps) {
  const {colors} = useTheme();
  const store = useAppStore();
  const {isSending, send} = useFormSending(onBack);
  const {control, formState, handleSubmit} = useForm({mode: 'onChange', defaultValues: {body: ''}});

  const ask = ({body}: {body: string}) => {
    const product = getProductInfoStateBySku(productSKU)(store.getState())?.product;
    return send({
      request: () =>
        Services.reviewService.askQuestion({
          body,
          productId: product?.id,
          sku: product?.sku ?? productSKU,
        }),
      onSent: onSuccess,
    });
  };

  return (
    <ReviewFormFrame
      title={t('product:questions:addQuestion')}
      secondaryButton={t('misc:back')}
      onPressSecondaryButton={onBack}
      primaryButton={t('product:questions:add')}
      isPrimaryButtonDisabled={!formState.isValid}
      loading={isSending}
      onPressPrimaryButton={() => void handleSubmit(ask)()}
    >
      <ReviewTextField
        control={control}
        name="body"
        rules={lengthRules(6, 3000)}
        labelText={t('product:questions:yourQuestion')}
        subtitle={t('product:questions:subTitle')}
        placeholderText={t('product:questions:addYourQuestion')}
        testID="AddQuestion/Body"
      />
      <Text variant="label">{t('product:questions:suggestions')}</Text>
      {HINTS.map(hint => (
        <View key={hint} style={styles.hint}>
          <VMIconFont name="star" size={14} color={colors.primaryColor} style={styles.glyph} />
          <Text variant="body" tone="muted" style={styles.hintText}>
            {t(hint)}
          </Text>
        </View>
      ))}
    </ReviewFormFrame>
  );
}

const styles = StyleSheet.create({
  hint: {flexDirection: 'row', gap: SMALL_SIZE, marginTop: SMALL_SIZE},
  glyph: {marginTop: 3},
  hintText: {flex: 1},
});
