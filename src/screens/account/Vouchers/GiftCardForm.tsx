import {StyleSheet} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {FormTextField} from '@/components/form/FormTextField';
import {filled, required} from '@/components/form/rules';
import {useAppForm} from '@/components/form/useAppForm';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';

interface GiftCardFormProps {
  addGiftCard: (code: string) => Promise<boolean>;
  /** The vouchers are loading, or a card is being added. */
  isLoading: boolean;
}

const rules = {required, validate: filled()};

/** Puts a gift card into the account by its code. */
export function GiftCardForm({addGiftCard, isLoading}: GiftCardFormProps) {
  const {control, getValues, handleSubmit, setValue} = useAppForm({
    mode: 'onSubmit',
    defaultValues: {code: ''},
  });

  const submit = handleSubmit(async ({code}) => {
    // A refused code stays, for a correction.
    if ((await addGiftCard(code)) && getValues('code') === code) {
      setValue('code', '');
    }
  });

  return (
    <CardFrame style={styles.form}>
      <FormTextField
        required
        control={control}
        name="code"
        rules={rules}
        labelText={t('myAccount:vouchers:associateGiftCard')}
        autoCapitalize="characters"
        testID="Vouchers/Code"
        onSubmitEditing={submit}
      />
      <VMButton
        look="filled"
        size="medium"
        disabled={isLoading}
        accessabilityLabel="Vouchers/AddGiftCard"
        onPress={submit}
      >
        Adauga
      </VMButton>
    </CardFrame>
  );
}

const styles = StyleSheet.create({form: {padding: DEFAULT_SIZE}});
