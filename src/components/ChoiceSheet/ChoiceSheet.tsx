/*
 * Lists strings under a title in a bottom sheet and reports which one was pressed. The parent owns
 * the open state and the choice; this component only calls back.
 */
import {ScrollView, StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {SortSheetOption} from '@/components/SortSheetContent/SortSheetOption';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface ChoiceSheetProps {
  title: string;
  isOpen: boolean;
  /**
   * Also called when a choice is made, so it doesn't mean that nothing was chosen.
   */
  onClose: () => void;
  choices: readonly string[];
  /**
   * Compared by text, so equal choices are all marked; without it none is.
   */
  chosen?: string;
  /**
   * Gets the index in `choices`, not the text.
   */
  onChoose: (position: number) => void;
  name?: string;
}

/** A short list in a sheet, which closes with the choice. */
export const ChoiceSheet = ({title, isOpen, onClose, choices, chosen, onChoose, name}: ChoiceSheetProps) => (
  <BottomModal white name={name} visible={isOpen} onClose={onClose}>
    <View style={styles.content}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <ScrollView style={styles.list}>
        {choices.map((choice, position) => (
          <SortSheetOption
            key={`${choice}-${position}`}
            label={choice}
            isMarked={choice === chosen}
            isLast={position === choices.length - 1}
            onPress={() => {
              // The parent is told to close first, so `onChoose` may already open something else.
              onClose();
              onChoose(position);
            }}
          />
        ))}
      </ScrollView>
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  content: {flexShrink: 1, paddingHorizontal: MEDIUM_SIZE, paddingBottom: MEDIUM_SIZE},
  title: {marginBottom: MEDIUM_SIZE},
  list: {flexGrow: 0, flexShrink: 1},
});
