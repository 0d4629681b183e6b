import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {VMRoundButton} from '@/components/VMRoundButton/VMRoundButton';
import {MEDIUM_SIZE} from '@/theme/scaling';

interface VMSocialLoginProps {
  onPressFacebook?: () => void;
  onPressGoogle?: () => void;
}

/** The ways to sign in with an account of another service. */
export function VMSocialLogin({onPressFacebook, onPressGoogle}: VMSocialLoginProps) {
  return (
    <View style={styles.row}>
      <VMRoundButton name={iconsNames.facebook} testID="SocialLogin/Facebook" onPress={onPressFacebook} />
      <VMRoundButton name={iconsNames.google} testID="SocialLogin/Google" onPress={onPressGoogle} />
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', justifyContent: 'center', gap: MEDIUM_SIZE}});
