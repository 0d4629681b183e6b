import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {fonts} from '@/theme/fonts';
import {SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface CardInfoRowProps {
  label?: string;
  info?: string | number | null;
  infoStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CardInfoRow({label, info, infoStyle, containerStyle}: CardInfoRowProps) {
  const {colors} = useTheme();
  return (
    <View style={[sharedStyles.rowFlex, containerStyle]}>
      <Text style={[sharedStyles.normalText, styles.label, {color: colors.textColor}]}>{label}</Text>
      <Text style={[sharedStyles.normalText, styles.info, {color: colors.textColor}, infoStyle]}>{info}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // A long label breaks before it takes the room of the value.
  label: {maxWidth: '60%'},
  info: {flex: 1, marginLeft: SMALL_SIZE, fontFamily: fonts.boldFont, textAlign: 'right'},
});
