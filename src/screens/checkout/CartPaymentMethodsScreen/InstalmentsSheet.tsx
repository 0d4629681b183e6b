import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {LabelledCheckbox} from '@/components/form/LabelledCheckbox';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

export type StoreInstalments = {isOn: boolean; /** The client's personal code. */ socialNumber: string};

interface InstalmentsSheetProps {
  isOpen: boolean;
  /** Selected when the step opens. */
  first: StoreInstalments;
  onClose: () => void;
  onSave: (instalments: StoreInstalments) => void;
}

/** Asks a consultant's client about instalments, which require the personal code. */
export function InstalmentsSheet({isOpen, first, onClose, onSave}: InstalmentsSheetProps) {
  const [isOn, setIsOn] = useState(first.isOn);
  const [typed, setTyped] = useState(first.socialNumber);
  const [hasError, setHasError] = useState(false);

  const save = () => {
    const isMissing = isOn && typed === '';
    setHasError(isMissing);
    if (!isMissing) {
      onClose();
      onSave({isOn, socialNumber: isOn ? typed : ''});
    }
  };

  return (
    <BottomModal white visible={isOpen} onClose={onClose}>
      <View style={styles.content}>
        <Text variant="title" accessibilityRole="header">
          Plata in rate
        </Text>
        <LabelledCheckbox
          isRound
          label="Activeaza plata in rate"
          checked={isOn}
          testID="PayInStore/Instalments"
          onPress={() => setIsOn(!isOn)}
        />
        <VMTextInput
          labelText="CNP"
          keyboardType="number-pad"
          disabled={!isOn}
          value={typed}
          onChange={setTyped}
          hasError={hasError}
          errorMessage="CNP invalid"
          containerStyle={[styles.field, !isOn && styles.off]}
          testID="PayInStore/SocialNumber"
        />
        <VMButton look="filled" size="medium" accessabilityLabel="PayInStore/Save" onPress={save}>
          Salveaza
        </VMButton>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: {gap: DEFAULT_SIZE, padding: MEDIUM_SIZE, paddingTop: 0},
  field: {marginBottom: 0},
  off: {opacity: 0.5},
});
