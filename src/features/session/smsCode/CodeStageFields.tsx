/*
 * Shows the step of a sign-in that asks for an SMS code: the input, the last error and the
 * remaining time. It keeps no state; all of it comes from the caller's `stage`.
 */
import Animated, {FadeInLeft} from 'react-native-reanimated';

import type {CodeStage} from './useCodeStage';
import {CodeField} from '../form/CodeField';
import {ErrorNotice, TimeNotice} from '../form/Notice';

interface CodeStageFieldsProps {
  stage: CodeStage;
  /** Called by the keyboard's submit key. */
  onSubmit: () => void;
}

export const CodeStageFields = ({stage, onSubmit}: CodeStageFieldsProps) => (
  <Animated.View entering={FadeInLeft.duration(300).delay(50)}>
    <CodeField autoFocus value={stage.code} onChange={stage.setCode} onSubmitEditing={onSubmit} />
    <ErrorNotice html={stage.error} testID="Login/CodeError" />
    <TimeNotice secondsLeft={stage.secondsLeft} />
  </Animated.View>
);
