import {useContext, useEffect, useEffectEvent, useState} from 'react';
import {ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View} from 'react-native';
import type {EdgeInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {TextField} from '@/components/VMTextInput/TextField';
import {t} from '@/i18n';
import type {Country} from '@/models/content';
import {GeneralStateContext} from '@/state/generalState/GeneralStateProvider';
import {fonts} from '@/theme/fonts';
import {activeOpacity, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {defaultCountry, findCountries} from './countries';

interface CountriesModalProps {
  visible: boolean;
  onCloseModal: () => void;
  selectedCountry?: Country | null;
  /** Also told of the default country, or of none, as soon as no country is selected. */
  handleCountrySelect: (country: Country | undefined) => void;
  insets: EdgeInsets;
  /** Romania may be chosen. */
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
  const {colors} = useTheme();
  const {height: windowHeight} = useWindowDimensions();
  const {countries} = useContext(GeneralStateContext);
  const [searchText, setSearchText] = useState('');
  const [shownCountries, setShownCountries] = useState<Country[]>([]);
  const [wasVisible, setWasVisible] = useState(false);

  // The list is taken over at each opening and stays as it is while the customer reads it.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) {
      setShownCountries((countries ?? []).filter(({code}) => withRo || code !== defaultCountry.code));
    }
  }

  const fallback = withRo ? defaultCountry : undefined;
  const reportFallback = useEffectEvent(() => handleCountrySelect(fallback));
  const hasSelection = !!selectedCountry;
  useEffect(() => {
    if (!hasSelection) {
      reportFallback();
    }
  }, [hasSelection]);

  const markedName = (selectedCountry ?? fallback)?.name;

  return (
    <BottomModal visible={visible} onClose={onCloseModal} white>
      <View style={[styles.content, {height: windowHeight - 180}]}>
        <Text accessibilityRole="header" style={[styles.title, {color: colors.textColor}]}>
          {t('basket:checkout:selectCountry')}
        </Text>
        <TextField
          autoFocus
          bottomSheetContainer
          testID="searchCountry"
          placeholderText={t('basket:checkout:searchCountry')}
          value={searchText}
          onChange={setSearchText}
          inputStyle={styles.searchInput}
          icon={<VMIconFont name="search" size={25} color={colors.searchInput} />}
        />
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{paddingBottom: insets.bottom + 40}}
        >
          {findCountries(shownCountries, searchText).map((country, position) => {
            const isMarked = country.name === markedName;
            return (
              <TouchableOpacity
                key={position}
                accessibilityRole="button"
                accessibilityState={{selected: isMarked}}
                activeOpacity={activeOpacity}
                onPress={() => {
                  handleCountrySelect(country);
                  setSearchText('');
                }}
                style={[styles.row, {borderBottomColor: colors.divider}]}
              >
                <Text style={[styles.name, {color: colors.textColor}]}>{country.name}</Text>
                {isMarked && <VMIconFont name="checked" size={20} color={colors.primaryColor} />}
              </TouchableOpacity>
            );
          })}
        </ScrollView>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: MEDIUM_SIZE},
  title: {marginTop: 10, marginBottom: 15, fontFamily: fonts.boldFont, fontSize: 18, lineHeight: 24},
  searchInput: {height: 40},
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
  },
  name: {flexShrink: 1, fontFamily: fonts.regularFont, fontSize: 16, lineHeight: 20},
});
