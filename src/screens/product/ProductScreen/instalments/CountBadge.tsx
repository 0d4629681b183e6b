import {StyleSheet, View} from 'react-native';

import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** A number in a green circle: "3x", or the number of a step. */
export function CountBadge({children}: {children: string}) {
  const {colors} = useTheme();
  return (
    <View style={[styles.circle, {backgroundColor: colors.green_1}]}>
      <Text variant="captionLabel" style={{color: colors.white}}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12},
});
