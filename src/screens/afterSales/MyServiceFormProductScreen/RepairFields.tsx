/*
 * Draws the inputs of the repair form and ties them to the `control` owned by the caller. The
 * description goes through `FormTextField`, while the address and the day are custom inputs
 * wrapped in a `Controller`. Each has its own rule, and together these decide whether the form is
 * valid.
 */
import {type Control, Controller} from 'react-hook-form';
import {StyleSheet} from 'react-native';

import {FormTextField} from '@/components/form/FormTextField';
import {given, lengthRules} from '@/components/form/rules';
import {PickupAddressField} from '@/features/addresses/PickupAddressField';

import {PickupDayField} from './PickupDayField';
import type {RepairValues} from './repairBody';

interface RepairFieldsProps {
  control: Control<RepairValues>;
  /** Without any the customer chooses no day. */
  pickupDays: readonly string[];
}

/**
 * Built once outside the component, so each render passes the same rules object.
 */
const descriptionRules = lengthRules(30, 1000);

/**
 * With no pickup days the day field is not mounted, so its `given` rule is not registered and
 * cannot block the form.
 */
export const RepairFields = ({control, pickupDays}: RepairFieldsProps) => (
  <>
    <FormTextField
      required
      multiline
      control={control}
      name="description"
      rules={descriptionRules}
      labelText="Descrie starea si defectul produsului"
      inputStyle={styles.description}
      testID="Repair/Description"
    />
    <Controller
      control={control}
      name="address"
      rules={{validate: given}}
      render={({field: {value, onChange}}) => (
        <PickupAddressField
          label="Detalii pentru ridicarea/reparatia produselor"
          address={value}
          onChange={onChange}
        />
      )}
    />
    {pickupDays.length > 0 && (
      <Controller
        control={control}
        name="day"
        rules={{validate: given}}
        render={({field: {value, onChange}}) => (
          <PickupDayField days={pickupDays} day={value} onChange={onChange} />
        )}
      />
    )}
  </>
);

const styles = StyleSheet.create({description: {height: 75}});
