/**
 * Romanian texts for search. `noResultsFirstPart` and `noResultsSecondPart` are two halves of one
 * sentence, so they have to be changed together.
 */
export const searchSuggestions = {
  searchingInfo: 'Vezi conditiile de sortare si ierarhizare ale sugestiilor de cautare',
  noResultsFirstPart: 'Ne pare rau, cautarea ta',
  noResultsSecondPart:
    'nu a avut niciun rezultat. Verifica daca ai scris corect sau incearca sa cauti folosind alt termen.',
  noResultTitle: 'Niciun rezultat',
  noResultSubtitle: 'Incearca sa cauti folosind alt termen',
} as const;
