import {use, useEffect, useState} from 'react';

import {GeneralStateContext} from '@/state/generalState/GeneralStateProvider';
import {loadCountries} from '@/state/generalState/loadCountries';
import {defaultCountry} from '@/utils/defaultCountry';

const homeOnly = [defaultCountry];

/**
 * The countries of addresses abroad, undefined while they load. The app reads them when it starts; a form that needs
 * them asks again for a list that is missing. Without one there is Romania.
 */
export function useCountries(isNeeded: boolean) {
  const {countries, setCountries} = use(GeneralStateContext);
  const [hasFailed, setHasFailed] = useState(false);
  const isAwaited = isNeeded && !countries && !hasFailed;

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
