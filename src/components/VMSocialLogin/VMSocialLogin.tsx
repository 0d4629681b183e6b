/*
 * Places two round icon buttons side by side and leaves the sign-in itself to the handlers of the
 * caller.
 */
import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {VMRoundButton} from '@/components/VMRoundButton/VMRoundButton';
import {MEDIUM_SIZE} from '@/theme/scaling';

/**
 * Both buttons are shown even without their handlers; a press then does nothing, since
 * `VMRoundButton` calls its handler only if there is one. To hide a provider, this component has
 * to change.
 */
interface VMSocialLoginProps {
  onPressFacebook?: () => void;
  onPressGoogle?: () => void;
}

/** Sign-in with Facebook or Google. */
export function VMSocialLogin({onPressFacebook, onPressGoogle}: VMSocialLoginProps) {
  return (
    <View style={styles.row}>
      <VMRoundButton
        label="Continua cu Facebook"
        name={iconsNames.facebook}
        testID="SocialLogin/Facebook"
        onPress={onPressFacebook}
      />
      <VMRoundButton
        label="Continua cu Google"
        name={iconsNames.google}
        testID="SocialLogin/Google"
        onPress={onPressGoogle}
      />
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', justifyContent: 'center', gap: MEDIUM_SIZE}});
