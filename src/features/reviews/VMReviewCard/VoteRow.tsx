import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface Side {
  count: number;
  /** The customer's own vote. */
  isChosen: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

interface VoteRowProps {
  question: string;
  up: Side;
  down: Side;
}

export const VoteRow = ({question, up, down}: VoteRowProps) => (
  <View style={styles.row}>
    <Text variant="body" style={styles.question}>
      {question}
    </Text>
    <VoteButton {...up} glyph="like" label={`Da, a fost de ajutor (${up.count})`} />
    <VoteButton {...down} glyph="dislike" label={`Nu, nu a fost de ajutor (${down.count})`} />
  </View>
);

interface VoteButtonProps extends Side {
  glyph: 'like' | 'dislike';
  label: string;
}

function VoteButton({count, isChosen, isDisabled = false, onPress, glyph, label}: VoteButtonProps) {
  const {colors, roles} = useTheme();
  return (
    <Touchable
      label={label}
      isPressed={isChosen}
      disabled={isDisabled}
      testID={`Vote/${glyph}`}
      style={styles.button}
      onPress={onPress}
    >
      <VMIconFont name={glyph} size={20} color={isChosen ? colors.primaryColor : roles.faintText} />
      <Text variant="body">({count})</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  question: {flex: 1},
  button: {flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, paddingHorizontal: 4},
});
