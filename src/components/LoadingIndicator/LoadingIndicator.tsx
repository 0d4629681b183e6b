/*
 * Centres the default endless loader; containerStyle comes last in the style list, so it can
 * override the flex that fills the parent.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';

/** The app's loader, centred in its parent. */
export function LoadingIndicator({containerStyle}: {containerStyle?: StyleProp<ViewStyle>}) {
  return (
    <View style={[styles.container, containerStyle]}>
      <LottieAnimation />
    </View>
  );
}

const styles = StyleSheet.create({container: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
