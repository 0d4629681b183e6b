/*
 * Tells the shopper that a search has no suggestions, with the searched text in quotes and bold
 * type between the two halves of a translated sentence.
 */
import {ScrollView, StyleSheet} from 'react-native';

import {Icons} from '@/brands/Icons';
import {t} from '@/i18n';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * The spaces around the quoted text belong to the template, so the translated halves need none of
 * their own. With "handled", a tap that no child handles still closes the keyboard.
 */
export function NoSuggestions({searchedText}: {searchedText: string}) {
  const {roles} = useTheme();
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <Icons.Empty />
      <Text style={[styles.text, {color: roles.text}]}>
        {t('searchSuggestions:noResultsFirstPart')}
        <Text style={styles.searchedText}>{` "${searchedText}" `}</Text>
        {t('searchSuggestions:noResultsSecondPart')}
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: MEDIUM_SIZE, paddingVertical: 30, paddingHorizontal: DEFAULT_SIZE},
  text: {fontFamily: fonts.regularFont, fontSize: 18, lineHeight: 25, textAlign: 'center'},
  searchedText: {fontFamily: fonts.boldFont},
});
