import {StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMButton} from '@/components/VMButton/VMButton';
import type {BrowserFormProps} from '@/platform/cardPayment/types';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {CardEntry} from './CardEntry';

/** What the shopper's bank asks before it pays. */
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

/** The card gateway's form in a browser. On phones the gateway brings its own. */
export const CardForm = ({isOpen, onConfirm, onClose, ...entry}: BrowserFormProps) => (
  <BottomModal white visible={isOpen} onClose={onClose}>
    <View style={styles.content}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {entry.settings.amount?.value ? 'Plata cu cardul' : 'Adauga un card nou'}
      </Text>
      {entry.stage === 'confirming' ? <BankQuestion onConfirm={onConfirm} /> : <CardEntry {...entry} />}
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  content: {padding: MEDIUM_SIZE, paddingTop: 0},
  title: {marginBottom: DEFAULT_SIZE},
  question: {gap: DEFAULT_SIZE},
});
