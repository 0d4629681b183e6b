type BoldedSuggestion = {before: string; typed: string; after: string};

/**
 * Splits the suggested term at the typed text, which is shown bold and as it was typed. Undefined when the term doesn't
 * contain the text: then it was suggested for an earlier one.
 */
export function createBoldedSuggestion(term: string, typed: string): BoldedSuggestion | undefined {
  const lowerCased = typed.toLowerCase();
  const position = [
    term.indexOf(typed),
    term.indexOf(lowerCased),
    term.toLowerCase().indexOf(lowerCased),
  ].find(found => found >= 0);
  return position === undefined
    ? undefined
    : {before: term.slice(0, position), typed, after: term.slice(position + typed.length)};
}
