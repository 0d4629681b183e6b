/*
 * Puts a country prefix in front of the general text field when a phone number is asked for, and
 * otherwise passes its props straight on. The prefix part keeps its own selection, which starts
 * from the props, follows them when they change and is replaced when a country is chosen. The
 * caller learns of a choice through `onSelectedCountry`, but doesn't have to hand it back as props
 * for it to show.
 */
import {useState} from 'react';

import {PhoneFlagInput} from '@/components/PhoneFlagInput/PhoneFlagInput';
import type {Country} from '@/models/content';

import {TextField, type TextFieldProps} from './TextField';

/**
 * `leading` is left out because the country prefix takes that place.
 */
export interface VMTextInputProps extends Omit<TextFieldProps, 'leading'> {
  isPhoneNumber?: boolean;
  phonePrefix?: string;
  countryCode?: string;
  currentSelectedCountry?: Country | null;
  onSelectedCountry?: (country: Country) => void;
}

/** The text field of all forms. With `isPhoneNumber`, `value` doesn't include the country prefix. */
export function VMTextInput({
  isPhoneNumber = false,
  phonePrefix,
  countryCode,
  currentSelectedCountry,
  onSelectedCountry,
  ...fieldProps
}: VMTextInputProps) {
  return (
    <TextField
      {...fieldProps}
      leading={
        isPhoneNumber && (
          <PhonePrefix
            phonePrefix={phonePrefix}
            countryCode={countryCode}
            currentSelectedCountry={currentSelectedCountry}
            onSelectedCountry={onSelectedCountry}
          />
        )
      }
    />
  );
}

type PhonePrefixProps = Pick<
  VMTextInputProps,
  'phonePrefix' | 'countryCode' | 'currentSelectedCountry' | 'onSelectedCountry'
>;

function PhonePrefix({
  phonePrefix = '',
  countryCode = '',
  currentSelectedCountry,
  onSelectedCountry,
}: PhonePrefixProps) {
  // These initial values count for the first render only; later props get in through the
  // comparison below.
  const [country, setCountry] = useState(currentSelectedCountry ?? null);
  const [prefix, setPrefix] = useState(phonePrefix);
  const [code, setCode] = useState(countryCode);
  // The props as last seen, kept apart from the selection so that a change by the caller can be
  // told from a choice made here.
  const [given, setGiven] = useState({phonePrefix, countryCode, currentSelectedCountry});

  // A changed prop overrides the selection made here, unless it is empty.
  if (
    given.phonePrefix !== phonePrefix ||
    given.countryCode !== countryCode ||
    given.currentSelectedCountry !== currentSelectedCountry
  ) {
    // State is set while rendering, so React renders again at once. Without this line the
    // condition would stay true and the renders would never end.
    setGiven({phonePrefix, countryCode, currentSelectedCountry});
    // Each prop is compared on its own: if the prefix goes from '+40' to '+49' and the code stays
    // the same, only the prefix is replaced. A prop that becomes empty leaves the selection as it
    // is.
    if (phonePrefix && phonePrefix !== given.phonePrefix) {
      setPrefix(phonePrefix);
    }
    if (countryCode && countryCode !== given.countryCode) {
      setCode(countryCode);
    }
    // Compared by identity, so an equal but newly created country object counts as a change too.
    if (currentSelectedCountry && currentSelectedCountry !== given.currentSelectedCountry) {
      setCountry(currentSelectedCountry);
    }
  }

  function selectCountry(chosen: Country) {
    // The first call selects the default country. It must not override the props.
    const isDefault = !country;
    setCountry(chosen);
    // With '+49' given and no country yet, a first call with Romania keeps '+49'; a later choice
    // of Romania sets '+40'.
    setPrefix((isDefault && phonePrefix) || chosen.phone_prefix);
    setCode((isDefault && countryCode) || chosen.code);
    onSelectedCountry?.(chosen);
  }

  return (
    <PhoneFlagInput
      selectedCountry={country}
      selectedPhonePrefix={prefix}
      selectedCountryCode={code}
      handleCountrySelect={selectCountry}
      disabled={!onSelectedCountry}
    />
  );
}
