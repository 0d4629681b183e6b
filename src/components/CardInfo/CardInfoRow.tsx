import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {fonts} from '@/theme/fonts';
import {SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';

interface CardInfoRowProps {
  label?: string;
  info?: string | number | null;
  infoStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CardInfoRow({label, info, infoStyle, containerStyle}: CardInfoRowProps) {
  return (
    <View style={[sharedStyles.rowFlex, containerStyle]}>
      <Text variant="body" style={styles.label}>
        {label}
      </Text>
      <Text variant="body" style={[styles.info, infoStyle]}>
        {info}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // A long label wraps and leaves space for the value.
  label: {maxWidth: '60%'},
  info: {flex: 1, marginLeft: SMALL_SIZE, fontFamily: fonts.boldFont, textAlign: 'right'},
});
