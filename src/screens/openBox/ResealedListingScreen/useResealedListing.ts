import {useState} from 'react';

import type {SortingOption} from '@/constants/sorting';
import {clearAll} from '@/features/filters/filterGroups';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {selectedFiltersOf} from '@/state/listing/selectedFilters';

import {loadPage, openingChoice, pagePath, type ResealedChoice} from './resealedListing';

/** The listed products, and the changes of what is listed. `onChange` runs before other products are requested. */
export function useResealedListing(params: Parameters<typeof openingChoice>[0], onChange: () => void) {
  const [choice, setChoice] = useState(() => openingChoice(params));
  const list = usePagedRequest(['resealed products', pagePath(choice, 1)], page => loadPage(choice, page), {
    idOf: ({id}) => id,
    isPublic: true,
  });

  // The bar with the order and the number of filters stays while other products are loading.
  const [lastAnswer, setLastAnswer] = useState(list.extra);
  if (list.extra && list.extra !== lastAnswer) {
    setLastAnswer(list.extra);
  }

  // Another category has no filters yet, also while its products are loading.
  const lastGroups = lastAnswer?.groups ?? [];
  const groups = choice.filters === '' ? clearAll(lastGroups) : lastGroups;

  const change = (changes: Partial<ResealedChoice>) => {
    const next = {...choice, ...changes};
    onChange();
    setChoice(next);
    if (pagePath(next, 1) === pagePath(choice, 1)) {
      void list.reload();
    }
  };

  return {
    choice,
    list,
    meta: lastAnswer?.meta,
    groups,
    activeFilters: selectedFiltersOf(groups).length,
    changeSort: (sort: SortingOption) => change({sort}),
    changeFilters: (filters: string) => change({filters}),
    /** Keeps the order, but not the filters. */
    changeCategory: (categorySlug: string, categoryLabel: string) =>
      change({categorySlug, categoryLabel, filters: ''}),
  };
}
