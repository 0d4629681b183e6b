/*
 * Remembers the last app status and calls back when it changes from inactive or background to
 * active. Going inactive, background, active therefore calls back once, at the last step.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {AppState, type AppStateStatus} from 'react-native';

/** Runs when the app returns to the foreground. */
export function useOnForeground(callBack: () => void) {
  const previousStatus = useRef<AppStateStatus>(AppState.currentState);

  const handleChange = useEffectEvent((status: AppStateStatus) => {
    const wasAway = previousStatus.current === 'inactive' || previousStatus.current === 'background';
    // Stored for every change, including those that don't call back, or the next comparison would
    // use an old status.
    previousStatus.current = status;
    if (wasAway && status === 'active') {
      callBack();
    }
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', status => handleChange(status));
    return () => subscription.remove();
  }, []);
}
