/*
 * Shows the flag and prefix of a country as a chip and opens a picker when it is tapped. Only the
 * open state lives here. The chosen country belongs to the caller: a choice goes out through
 * handleCountrySelect, and the chip changes once new props come in.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CountriesModal} from '@/components/CountriesModal/CountriesModal';
import {Touchable} from '@/components/Touchable/Touchable';
import {t} from '@/i18n';
import type {Country} from '@/models/content';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {countryCodeToFlag} from '@/utils/phone';

import {useFlagFont} from './useFlagFont';

interface PhoneFlagInputProps {
  /**
   * Goes only to the picker. The chip reads the prefix and the country code, so the caller has to
   * keep all three in step.
   */
  selectedCountry?: Country | null;
  selectedPhonePrefix?: string;
  selectedCountryCode?: string;
  handleCountrySelect?: (country: Country) => void;
  disabled?: boolean;
}

/** The flag and prefix at the start of a phone field. It opens the country picker. */
export function PhoneFlagInput({
  selectedCountry,
  selectedPhonePrefix,
  selectedCountryCode,
  handleCountrySelect,
  disabled = false,
}: PhoneFlagInputProps) {
  const {colors, isDark, roles} = useTheme();
  const insets = useSafeAreaInsets();
  // When undefined, the flag keeps the regular font; otherwise this family overrides it for the
  // flag alone, not for the prefix.
  const flagFont = useFlagFont();
  const [isPickerOpen, setIsPickerOpen] = useState(false);

  // The chip needs both a prefix and a country code. Without it nothing here opens the picker.
  return (
    <>
      {!!selectedPhonePrefix && !!selectedCountryCode && (
        <Touchable
          label={`${t('basket:checkout:selectCountry')}, ${selectedPhonePrefix}`}
          testID="phonePrefix"
          disabled={disabled}
          onPress={() => setIsPickerOpen(true)}
          style={styles.chip}
        >
          <Text style={[styles.text, !!flagFont && {fontFamily: flagFont}]}>
            {countryCodeToFlag(selectedCountryCode)}
          </Text>
          <Text style={[styles.text, {color: isDark ? roles.placeholder : colors.tagTextGray}]}>
            {selectedPhonePrefix}
          </Text>
          <Text style={[styles.text, {color: isDark ? roles.placeholder : colors.black}]}>|</Text>
        </Touchable>
      )}
      <CountriesModal
        visible={isPickerOpen}
        selectedCountry={selectedCountry}
        insets={insets}
        onCloseModal={() => setIsPickerOpen(false)}
        handleCountrySelect={country => {
          // The picker can report no country. The caller is not told then, but the picker closes
          // either way.
          if (country) {
            handleCountrySelect?.(country);
          }
          setIsPickerOpen(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  chip: {height: 48, flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 12},
  text: {fontFamily: fonts.regularFont, fontSize: 14},
});
