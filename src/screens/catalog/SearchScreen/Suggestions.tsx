/*
 * Lists the suggestions in a fixed order: products without a heading, then terms, categories and
 * pages, each group under its own. The rows don't navigate by themselves; a press calls the
 * matching function of `targets`. Term rows also carry a button that hands the term to
 * `onPrefill`, which fills the field instead of opening anything.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {Icons} from '@/brands/Icons';
import type {SearchSuggestions} from '@/models/catalogue';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {createBoldedSuggestion} from './boldedSuggestion';
import {ProductSuggestion} from './ProductSuggestion';
import {RowButton, SuggestionRow} from './SuggestionRow';
import {opensInApp} from './suggestionTargets';
import type {SearchTargets} from './useSearchTargets';

interface SuggestionsProps {
  /**
   * Each of the four lists may be missing or empty, and its group then adds no rows and no
   * heading.
   */
  suggestions: SearchSuggestions;
  /**
   * Marks the bold part of the terms and decides which of them are shown; the other groups don't
   * depend on it.
   */
  typedText: string;
  targets: SearchTargets;
  onPrefill: (text: string) => void;
}

export function Suggestions({
  suggestions: {products, terms, categories, pages},
  typedText,
  targets,
  onPrefill,
}: SuggestionsProps) {
  const {roles} = useTheme();

  // Returns undefined for a term that doesn't contain the typed text, and React then renders
  // nothing in its place. This matters while the list still belongs to an earlier text.
  const renderTerm = (term: string) => {
    // With "gal" typed, "Samsung Galaxy" becomes "Samsung ", a bold "gal" and "axy".
    const suggestion = createBoldedSuggestion(term, typedText);
    return (
      suggestion && (
        <SuggestionRow
          key={term}
          testID="Search/Term"
          trailing={
            <RowButton
              label={`Completeaza cautarea cu ${term}`}
              testID={`Search/Prefill ${term}`}
              glyph="prefill"
              size={22}
              onPress={() => onPrefill(term)}
            />
          }
          onPress={() => targets.openSuggestedTerm(term)}
        >
          <RowText>
            {suggestion.before}
            <Text style={styles.bold}>{suggestion.typed}</Text>
            {suggestion.after}
          </RowText>
        </SuggestionRow>
      )
    );
  };

  // The `!!` matters: the length of an empty list is 0, and React would render that 0 as bare
  // text, which native platforms don't accept outside a text element. Categories use the address
  // and the name together as key, so two with the same address but different names stay apart.
  return (
    <>
      {products?.map(product => (
        <ProductSuggestion key={product.id} product={product} onPress={() => targets.openProduct(product)} />
      ))}
      {!!terms?.length && <Heading>Sugestii de termeni</Heading>}
      {terms?.map(renderTerm)}
      {!!categories?.length && <Heading>Sugestii de categorii</Heading>}
      {categories?.map(category => (
        <SuggestionRow
          key={`${category.url} ${category.name}`}
          testID="Search/Category"
          onPress={() => targets.openSuggestedCategory(category)}
        >
          <RowText>{category.name}</RowText>
        </SuggestionRow>
      ))}
      {!!pages?.length && <Heading>Sugestii de pagini</Heading>}
      {pages?.map(page => (
        <SuggestionRow key={page.url} testID="Search/Page" onPress={() => targets.openPage(page)}>
          <RowText>{page.title}</RowText>
          {!opensInApp(page.url) && <Icons.ExternalLink width={18} height={18} fill={roles.placeholder} />}
        </SuggestionRow>
      ))}
    </>
  );
}

function Heading({children}: {children: string}) {
  const {roles} = useTheme();
  return (
    <Text role="heading" style={[styles.heading, {color: roles.text}]}>
      {children}
    </Text>
  );
}

/**
 * Takes nodes and not just a string, because a term arrives in three pieces. The text can shrink
 * and wraps to at most two lines, so a long page title leaves room for the icon beside it.
 */
function RowText({children}: {children: ReactNode}) {
  const {roles} = useTheme();
  return (
    <Text numberOfLines={2} style={[styles.text, {color: roles.text}]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  heading: {
    paddingTop: MEDIUM_SIZE,
    paddingBottom: SMALL_SIZE / 2,
    paddingHorizontal: DEFAULT_SIZE,
    fontFamily: fonts.boldFont,
    fontSize: 14,
  },
  text: {flexShrink: 1, fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 20},
  bold: {fontFamily: fonts.boldFont},
});
