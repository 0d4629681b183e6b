import {StyleSheet, View} from 'react-native';

import {FormTextField} from '@/components/form/FormTextField';
import {lengthRules} from '@/components/form/rules';
import {SheetForm} from '@/components/form/SheetForm';
import {useAppForm} from '@/components/form/useAppForm';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {getProductInfoStateBySku} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {useFormSending} from '../form/useFormSending';

const questionRules = lengthRules(6, 3000);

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
  const {control, formState, handleSubmit} = useAppForm({defaultValues: {body: ''}});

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
    <SheetForm
      control={control}
      title={t('product:questions:addQuestion')}
      secondaryButton={t('misc:back')}
      onPressSecondaryButton={onBack}
      primaryButton={t('product:questions:add')}
      isPrimaryButtonDisabled={!formState.isValid}
      loading={isSending}
      onPressPrimaryButton={() => void handleSubmit(ask)()}
    >
      <FormTextField
        required
        multiline
        autoCapitalize="sentences"
        control={control}
        name="body"
        rules={questionRules}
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
    </SheetForm>
  );
}

const styles = StyleSheet.create({
  hint: {flexDirection: 'row', gap: SMALL_SIZE, marginTop: SMALL_SIZE},
  glyph: {marginTop: 3},
  hintText: {flex: 1},
});
