import {use, useState} from 'react';

import {useFeatureFlag} from '@/config/featureFlags';
import type {Country} from '@/models/content';
import {GeneralStateContext} from '@/state/generalState/GeneralStateProvider';
import {defaultCountry} from '@/utils/defaultCountry';
import {internationalNumber} from '@/utils/internationalNumber';
import {splitPhoneNumber} from '@/utils/phone';

type TypedNumber = {text: string; country: Country};

/** Where countries can be chosen, the field holds the national part of the number only. */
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

/** The number that is typed, beginning with the given one. */
export function usePhoneNumber(telephone: string) {
  const isInternational = useFeatureFlag().getFeatureFlagValue('abroadDelivery');
  const knownCountries = use(GeneralStateContext).countries ?? [defaultCountry];
  const countries = isInternational ? knownCountries : undefined;
  const [given, setGiven] = useState(telephone);
  const [typed, setTyped] = useState(() => prepareNumber(telephone, countries));
  const {text, country} = typed;

  // The sheet of the store orders stays in place while the customer's number changes elsewhere.
  if (telephone !== given) {
    setGiven(telephone);
    setTyped(prepareNumber(telephone, countries));
  }

  return {
    text,
    country,
    isInternational,
    /** Another one after each change. */
    typed,
    setText: (changed: string) => setTyped({text: changed, country}),
    setCountry: (chosen: Country) => setTyped({text, country: chosen}),
    /** As the backend gets it; nothing when it can't be a number of the country. */
    toSend: () => (isInternational ? internationalNumber(text, country.code) : text),
  };
}
