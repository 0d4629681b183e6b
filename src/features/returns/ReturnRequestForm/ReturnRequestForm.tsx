import {type ReactNode, useEffect} from 'react';
import {Controller, type UseFormReturn, useWatch} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {FieldLabel} from '@/components/form/FieldLabel';
import {useFieldPlace} from '@/components/form/fieldPlaces';
import {FormSelect} from '@/components/form/FormSelect';
import {FormTextField} from '@/components/form/FormTextField';
import {atLeast, given, required} from '@/components/form/rules';
import {useFormRules} from '@/components/form/useFormRules';
import {PickupAddressField} from '@/features/addresses/PickupAddressField';
import {Stepper} from '@/features/cart/Quantity/Stepper';
import {t} from '@/i18n';
import type {ReturnEligibleItem} from '@/models/orders';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {ReturnItemCard} from '../ReturnItemCard';
import {BankFields} from './BankFields';
import {type BankDetails, returnableQuantity, type ReturnValues} from './returnBody';
import {REFUND_METHODS, RETURN_ACTIONS, RETURN_REASONS} from './returnOptions';

interface ReturnRequestFormProps {
  item: ReturnEligibleItem;
  form: UseFormReturn<ReturnValues>;
  bankDetails: BankDetails;
  /** Called before the saved addresses open. */
  onLeave: () => void;
}

const Part = ({title, children}: {title: string; children: ReactNode}) => (
  <View>
    <Text variant="title" accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/** The fields of a return request, below the product. */
export function ReturnRequestForm({item, form, bankDetails, onLeave}: ReturnRequestFormProps) {
  const {control, trigger} = form;
  const emailRules = useFormRules('email');
  const email = useWatch({control, name: 'email'});
  useEffect(() => {
    // An account without an e-mail: the empty field says at once that it is needed.
    void trigger('email');
  }, [email, trigger]);
  return (
    <View style={styles.parts}>
      <ReturnItemCard item={item} />
      <Part title="Detalii retur">
        <FormSelect
          required
          control={control}
          name="reason"
          rules={{required}}
          label={t('myAccount:returnProducts:returnReason')}
          placeholder="Alege"
          sheetTitle="Selecteaza motivul returului"
          choices={RETURN_REASONS}
          testID="Return/Reason"
        />
        <FieldLabel>Cantitate</FieldLabel>
        <Controller
          control={control}
          name="quantity"
          render={({field: {value, onChange}}) => (
            <Quantity value={value} most={returnableQuantity(item)} onChange={onChange} />
          )}
        />
      </Part>
      <Part title={t('myAccount:returnProducts:returnFormTitle')}>
        <FormTextField
          required
          control={control}
          name="email"
          rules={{...emailRules, minLength: atLeast(5)}}
          labelText={t('myAccount:returnProducts:formStrings:email:label')}
          placeholderText={t('myAccount:returnProducts:formStrings:email:placeholder')}
          keyboardType="email-address"
          textContentType="emailAddress"
          testID="Return/Email"
        />
        <AddressField form={form} onLeave={onLeave} />
        <FormSelect
          required
          control={control}
          name="action"
          rules={{required}}
          label={t('myAccount:returnProducts:formStrings:action:label')}
          sheetTitle={t('myAccount:returnProducts:selectAction')}
          choices={RETURN_ACTIONS}
          testID="Return/Action"
        />
        <FormSelect
          required
          control={control}
          name="refund_method"
          rules={{required}}
          label={t('myAccount:returnProducts:formStrings:refundMethods:label')}
          placeholder={t('myAccount:returnProducts:formStrings:refundMethods:placeholder')}
          choices={REFUND_METHODS}
          testID="Return/RefundMethod"
        />
        <BankFields form={form} {...bankDetails} />
      </Part>
    </View>
  );
}

function AddressField({form: {control}, onLeave}: Pick<ReturnRequestFormProps, 'form' | 'onLeave'>) {
  const place = useFieldPlace('address');
  return (
    <Controller
      control={control}
      name="address"
      rules={{validate: given}}
      render={({field: {value, onChange}, fieldState: {error}}) => (
        <PickupAddressField
          ref={place}
          label="Adresa de ridicare"
          address={value}
          onChange={onChange}
          error={error?.message}
          onLeave={onLeave}
        />
      )}
    />
  );
}

function Quantity({value, most, onChange}: {value: number; most: number; onChange: (value: number) => void}) {
  return (
    <View style={styles.quantity}>
      <Stepper
        testID="Return/Quantity"
        onDecrease={value > 1 ? () => onChange(value - 1) : undefined}
        onIncrease={value < most ? () => onChange(value + 1) : undefined}
      >
        <Text variant="label" accessibilityLiveRegion="polite" style={styles.pieces}>
          {value} buc
        </Text>
      </Stepper>
    </View>
  );
}

const styles = StyleSheet.create({
  parts: {gap: MEDIUM_SIZE, paddingBottom: SMALL_SIZE},
  title: {marginBottom: DEFAULT_SIZE},
  quantity: {alignSelf: 'flex-start'},
  pieces: {minWidth: 64, textAlign: 'center'},
});
