import {use, useEffect, useState} from 'react';

import {GeneralStateContext} from '@/state/generalState/GeneralStateProvider';
import {loadCountries} from '@/state/generalState/loadCountries';
import {defaultCountry} from '@/utils/defaultCountry';

const homeOnly = [defaultCountry];

/**
 * The countries that the shop delivers to; undefined while they load. They are requested when the app starts, and again
 * by a form that needs them after that has failed. If that fails too, the list contains only Romania.
 */
export function useCountries({isEnabled}: {isEnabled: boolean}) {
  const {countries, setCountries} = use(GeneralStateContext);
  const [hasFailed, setHasFailed] = useState(false);
  const isAwaited = isEnabled && !countries && !hasFailed;

  useEffect(() => {
    if (isAwaited) {
      loadCountries().then(setCountries, () => setHasFailed(true));
    }
  }, [isAwaited, setCountries]);

  return {
    countries: countries ?? (isAwaited ? undefined : homeOnly),
    hasFailed: hasFailed && !countries,
    reload: () => setHasFailed(false),
  };
}
