/*
 * Shows a hint about the minimum length and below it one row for each stored search entry. An
 * entry is a single string that may hold a name, a marker and a key; it is decoded here only for
 * display. Opening and removing work with the undecoded entry, while prefilling works with the
 * decoded name.
 */
import {StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {removeTerm} from '@/state/search/actions';
import type {SearchHistoryTerm} from '@/state/search/types';
import {getSearchHistory} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {readHistoryTerm} from './historyTerm';
import {RowButton, SuggestionRow} from './SuggestionRow';

interface SearchHistoryProps {
  /**
   * Gets the entry as stored, such as "Telefon Auralis-sku:1234", and not the shown name, so that
   * the receiver can still tell a product from a plain text.
   */
  onPressTerm: (term: SearchHistoryTerm) => void;
  /**
   * Gets the shown name, and is called only for entries of the kind `text`.
   */
  onPrefill: (text: string) => void;
}

export function SearchHistory({onPressTerm, onPrefill}: SearchHistoryProps) {
  const {roles} = useTheme();
  const dispatch = useAppDispatch();
  const {terms} = useSelector(getSearchHistory);

  // The entry itself is the React key, so `terms` must not hold the same entry twice.
  const renderHistoryTerms = () =>
    terms.map(term => {
      // "Telefoane-catKey:telefoane" gives the kind `category` and the name "Telefoane". For such
      // a kind `trailing` below becomes `false`, so the row has no prefill button and gets its
      // wider right padding instead.
      const {kind, name} = readHistoryTerm(term);
      return (
        <SuggestionRow
          key={term}
          testID="Search/HistoryTerm"
          leading={
            <RowButton
              label={`Sterge din istoric, ${name}`}
              testID={`Search/RemoveTerm ${name}`}
              glyph="close"
              size={18}
              onPress={() => dispatch(removeTerm(term))}
            />
          }
          trailing={
            kind === 'text' && (
              <RowButton
                label={`Completeaza cautarea cu ${name}`}
                testID={`Search/Prefill ${name}`}
                glyph="prefill"
                size={22}
                onPress={() => onPrefill(name)}
              />
            )
          }
          onPress={() => onPressTerm(term)}
        >
          <Text numberOfLines={2} style={[styles.name, {color: roles.text}]}>
            {name}
          </Text>
        </SuggestionRow>
      );
    });

  return (
    <>
      <Text style={[styles.hint, {color: roles.placeholder}]}>Utilizati cel putin 3 caractere.</Text>
      {renderHistoryTerms()}
    </>
  );
}

const styles = StyleSheet.create({
  hint: {
    paddingTop: DEFAULT_SIZE,
    paddingBottom: SMALL_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
    fontFamily: fonts.regularFont,
    fontSize: 12,
  },
  name: {flex: 1, fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 20},
});
