import {useState} from 'react';
import {useForm} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {showFailure} from '@/features/requests/showFailure';
import {useLock} from '@/features/requests/useLock';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {getProductInfoStateBySku} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {lengthRules} from '../reviewRules';
import {ReviewTextField} from '../ReviewTextField';
import {useIsMounted} from '../useIsMounted';

const HINTS = ['product:questions:info1', 'product:questions:info2', 'product:questions:info3'] as const;

interface VMAddQuestionPopupProps {
  productSKU: string;
  onBack: () => void;
  /** The shop has taken the question, perhaps after the form was closed. */
  onSuccess: () => void;
}

export function VMAddQuestionPopup({productSKU, onBack, onSuccess}: VMAddQuestionPopupProps) {
  const {colors} = useTheme();
  const store = useAppStore();
  const lock = useLock();
  const isMounted = useIsMounted();
  const [isSending, setIsSending] = useState(false);
  const {control, formState, handleSubmit} = useForm({mode: 'onChange', defaultValues: {body: ''}});

  const send = ({body}: {body: string}) =>
    lock(async () => {
      const product = getProductInfoStateBySku(productSKU)(store.getState())?.product;
      setIsSending(true);
      try {
        await Services.reviewService.askQuestion({
          body,
          productId: product?.id,
          sku: product?.sku ?? productSKU,
        });
      } catch (error) {
        showFailure(error);
        return;
      } finally {
        setIsSending(false);
      }
      onSuccess();
      if (isMounted()) {
        onBack();
      }
    });

  return (
    <View style={styles.form}>
      <VMKeyboardScrollView
        enableOnAndroid
        extraScrollHeight={70}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Text variant="title" accessibilityRole="header" style={styles.heading}>
          {t('product:questions:addQuestion')}
        </Text>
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
      </VMKeyboardScrollView>
      <VMBottomActionAreaWithLoader
        isFlat
        secondaryButton={t('misc:back')}
        onPressSecondaryButton={onBack}
        primaryButton={t('product:questions:add')}
        isPrimaryButtonDisabled={!formState.isValid}
        loading={isSending}
        onPressPrimaryButton={() => void handleSubmit(send)()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: {flex: 1},
  content: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: MEDIUM_SIZE},
  heading: {marginBottom: DEFAULT_SIZE},
  hint: {flexDirection: 'row', gap: SMALL_SIZE, marginTop: SMALL_SIZE},
  glyph: {marginTop: 3},
  hintText: {flex: 1},
});
