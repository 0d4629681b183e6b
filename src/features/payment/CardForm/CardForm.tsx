import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMButton} from '@/components/VMButton/VMButton';
import type {BrowserFormProps} from '@/platform/cardPayment/types';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {CardEntry, isOnlySaved} from './CardEntry';

/** The bank's confirmation (3-D Secure). */
const BankQuestion = ({onConfirm}: Pick<BrowserFormProps, 'onConfirm'>) => (
  <View style={styles.question}>
    <Text variant="body">Banca ta cere o confirmare pentru acest card.</Text>
    <VMButton
      look="filled"
      size="medium"
      accessabilityLabel="CardForm/Accept"
      onPress={() => onConfirm(true)}
    >
      Confirma
    </VMButton>
    <VMButton
      look="outlined"
      size="medium"
      accessabilityLabel="CardForm/Refuse"
      onPress={() => onConfirm(false)}
    >
      Refuza
    </VMButton>
  </View>
);

/** The sheet leaves the screen below it partly visible. */
const ROOM_ABOVE = 170;

/** The card gateway's form in a browser. On phones the gateway brings its own. */
export function CardForm({isOpen, onConfirm, onClose, ...entry}: BrowserFormProps) {
  const maxHeight = useWindowDimensions().height - ROOM_ABOVE;
  return (
    <BottomModal white visible={isOpen} onClose={onClose}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={[styles.form, {maxHeight}]}
        contentContainerStyle={styles.content}
      >
        <Text variant="title" accessibilityRole="header" style={styles.title}>
          {isOnlySaved(entry.settings) ? 'Adauga un card nou' : 'Plata cu cardul'}
        </Text>
        {entry.stage === 'confirming' ? <BankQuestion onConfirm={onConfirm} /> : <CardEntry {...entry} />}
      </ScrollView>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  form: {flexGrow: 0},
  content: {padding: MEDIUM_SIZE, paddingTop: 0},
  title: {marginBottom: DEFAULT_SIZE},
  question: {gap: DEFAULT_SIZE},
});
