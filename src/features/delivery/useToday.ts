import dayjs, {type Dayjs} from 'dayjs';
import {useSyncExternalStore} from 'react';
import {AppState} from 'react-native';

const MINUTE = 60_000;

/** A timer for midnight alone would be late by the time that the phone has slept. */
function subscribe(onChange: () => void) {
  const looks = setInterval(onChange, MINUTE);
  const returns = AppState.addEventListener('change', onChange);
  return () => {
    clearInterval(looks);
    returns.remove();
  };
}

const currentDay = () => dayjs().format('YYYY-MM-DD');

/** Today. It renders the component again after midnight, which `dayjs()` alone doesn't. */
export const useToday = (): Dayjs => dayjs(useSyncExternalStore(subscribe, currentDay));
