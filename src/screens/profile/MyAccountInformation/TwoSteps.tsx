import {type Control, useController} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {LabelledCheckbox} from '@/components/form/LabelledCheckbox';
import {InfoNotice} from '@/features/session/form/Notice';
import {SMALL_SIZE} from '@/theme/scaling';

import type {ProfileForm} from './profile';

interface TwoStepsProps {
  control: Control<ProfileForm>;
  isPhoneValidated: boolean;
}

/** Whether signing in needs a code by SMS. It takes effect when the profile is saved. */
export function TwoSteps({control, isPhoneValidated}: TwoStepsProps) {
  const {field} = useController({control, name: 'hasTwoSteps'});
  return (
    <View style={styles.steps}>
      <LabelledCheckbox
        label="Activeaza autentificarea in 2 pasi"
        checked={field.value}
        disabled={!isPhoneValidated}
        testID="Profile/TwoSteps"
        onPress={() => field.onChange(!field.value)}
      />
      {!isPhoneValidated && (
        <InfoNotice text="Numarul de telefon trebuie sa fie validat pentru a putea activa autentificarea in 2 pasi." />
      )}
    </View>
  );
}

const styles = StyleSheet.create({steps: {gap: SMALL_SIZE}});
