import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {t} from '@/i18n';

import type {CodeStage} from './useCodeStage';

interface SignInButtonProps {
  stage: CodeStage;
  canPress: boolean;
  onPress: () => void;
}

/** The bottom button of a sign-in with several steps, the last of which may ask for an SMS code. */
export function SignInButton({stage, canPress, onPress}: SignInButtonProps) {
  const insets = useSafeAreaInsets();
  return (
    <VMBottomActionArea
      insets={insets}
      primaryButton={t(
        stage.pending === undefined ? 'misc:nextStep' : stage.isExpired ? 'login:resendCode' : 'login:verify',
      )}
      isPrimaryButtonDisabled={!canPress}
      onPressPrimaryButton={onPress}
    />
  );
}
