/*
 * Lets the user search the countries from `CountriesContext` in a bottom sheet and pick one.
 * Opening the sheet copies the list into state, `findCountries` filters and sorts that copy by the
 * deferred search text, and a press hands the country to the parent. The parent owns both the
 * selection and the visibility.
 */
import {use, useDeferredValue, useEffect, useEffectEvent, useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import type {EdgeInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {SortSheetOption} from '@/components/SortSheetContent/SortSheetOption';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {TextField} from '@/components/VMTextInput/TextField';
import {t} from '@/i18n';
import type {Country} from '@/models/content';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {defaultCountry} from '@/utils/defaultCountry';

import {findCountries} from './countries';
import {CountriesContext} from './CountriesContext';

interface CountriesModalProps {
  visible: boolean;
  onCloseModal: () => void;
  selectedCountry?: Country | null;
  /** Also called with the default country (or undefined) whenever `selectedCountry` is empty. */
  handleCountrySelect: (country: Country | undefined) => void;
  insets: EdgeInsets;
  /** Whether Romania is listed. */
  withRo?: boolean;
}

export function CountriesModal({
  visible,
  onCloseModal,
  selectedCountry,
  handleCountrySelect,
  insets,
  withRo = true,
}: CountriesModalProps) {
  const {roles} = useTheme();
  const {height: windowHeight} = useWindowDimensions();
  const countries = use(CountriesContext);
  const [searchText, setSearchText] = useState('');
  const [shownCountries, setShownCountries] = useState<Country[]>([]);
  // The value of `visible` that was last handled. It starts as false, so a sheet that is mounted
  // open takes its copy too.
  const [wasVisible, setWasVisible] = useState(false);

  // Copied when the sheet opens: the list must not change while it is open.
  if (visible !== wasVisible) {
    // Setting state while rendering makes React render again at once, before the children.
    // Recording the new value ends the repetition.
    setWasVisible(visible);
    if (visible) {
      // If the countries are still null, the list is empty until the next opening.
      setShownCountries((countries ?? []).filter(({code}) => withRo || code !== defaultCountry.code));
    }
  }

  // When Romania isn't listed it can't be the default either, so `undefined` is reported.
  const fallback = withRo ? defaultCountry : undefined;
  // An effect event sees the latest handler and fallback without being a dependency, so a handler
  // that is new in each render doesn't run the effect again.
  const reportFallback = useEffectEvent(() => handleCountrySelect(fallback));
  const hasSelection = !!selectedCountry;
  // Runs on mounting and when the selection appears or disappears. Changing from one country to
  // another keeps `hasSelection` true and reports nothing.
  useEffect(() => {
    if (!hasSelection) {
      reportFallback();
    }
  }, [hasSelection]);

  // The fallback is marked even before the parent has stored it.
  const markedName = (selectedCountry ?? fallback)?.name;
  // Each key renders all rows anew, which takes phones longer than the next key.
  const found = findCountries(shownCountries, useDeferredValue(searchText));

  return (
    <BottomModal visible={visible} onClose={onCloseModal} white>
      <View style={{height: windowHeight - 180}}>
        <Text variant="title" accessibilityRole="header" style={styles.title}>
          {t('basket:checkout:selectCountry')}
        </Text>
        <TextField
          autoFocus
          bottomSheetContainer
          testID="searchCountry"
          placeholderText={t('basket:checkout:searchCountry')}
          value={searchText}
          onChange={setSearchText}
          containerStyle={styles.search}
          inputStyle={styles.searchInput}
          icon={<VMIconFont name="search" size={25} color={roles.placeholder} />}
        />
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.list, {paddingBottom: insets.bottom + 40}]}
        >
          {found.map((country, position) => (
            <SortSheetOption
              key={position}
              label={country.name}
              isMarked={country.name === markedName}
              isLast={position === found.length - 1}
              onPress={() => {
                // Nothing here calls `onCloseModal`, so closing after a choice is up to the
                // parent.
                handleCountrySelect(country);
                // Cleared so that the full list is back after a choice.
                setSearchText('');
              }}
            />
          ))}
        </ScrollView>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  title: {marginTop: 10, marginBottom: 15, marginHorizontal: MEDIUM_SIZE},
  search: {marginHorizontal: MEDIUM_SIZE},
  searchInput: {height: 40},
  list: {paddingHorizontal: MEDIUM_SIZE},
});
