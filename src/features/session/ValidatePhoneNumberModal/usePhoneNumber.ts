import {use, useState} from 'react';

import {useFeatureFlag} from '@/config/featureFlags';
import type {Country} from '@/models/content';
import {GeneralStateContext} from '@/state/generalState/GeneralStateProvider';
import {defaultCountry} from '@/utils/defaultCountry';
import {internationalNumber} from '@/utils/internationalNumber';
import {splitPhoneNumber} from '@/utils/phone';

type TypedNumber = {text: string; country: Country};

/** If the prefix is selected separately, the field contains only the national part. */
function prepareNumber(telephone: string, countries: Country[] | undefined): TypedNumber {
  if (!telephone || !countries) {
    return {text: telephone, country: defaultCountry};
  }
  const {prefix, number} = splitPhoneNumber(
    telephone,
    countries.map(({phone_prefix}) => phone_prefix),
  );
  return {
    text: number,
    country: countries.find(({phone_prefix}) => phone_prefix === prefix) ?? defaultCountry,
  };
}

/** State of the phone field, initialised with the given number. */
export function usePhoneNumber(telephone: string) {
  const isInternational = useFeatureFlag().getFeatureFlagValue('abroadDelivery');
  const knownCountries = use(GeneralStateContext).countries ?? [defaultCountry];
  const countries = isInternational ? knownCountries : undefined;
  const [given, setGiven] = useState(telephone);
  const [typed, setTyped] = useState(() => prepareNumber(telephone, countries));
  const {text, country} = typed;

  // The sheet may stay mounted while the customer's number changes elsewhere.
  if (telephone !== given) {
    setGiven(telephone);
    setTyped(prepareNumber(telephone, countries));
  }

  return {
    text,
    country,
    isInternational,
    /** A new object after each change. */
    typed,
    setText: (changed: string) => setTyped({text: changed, country}),
    setCountry: (chosen: Country) => setTyped({text, country: chosen}),
    /** In the backend's format; undefined if it isn't valid in the selected country. */
    toSend: () => (isInternational ? internationalNumber(text, country.code) : text),
  };
}
