import {useLayoutEffect, useRef, useState} from 'react';
import {useSelector} from 'react-redux';

import type {Groups} from '@/features/filters/filterGroups';
import type {FilterGroup} from '@/models/filters';
import {getFiltersLayeredNavigation} from '@/state/selectors';

/**
 * The filter groups with the shopper's selection, updated before the answer arrives. Each answer replaces them. A failed
 * request empties the groups in the store, but not these.
 */
export function useFilterGroups() {
  const storedGroups: Groups = useSelector(getFiltersLayeredNavigation);
  const [followed, setFollowed] = useState(storedGroups);
  const [groups, setGroups] = useState(storedGroups);
  if (followed !== storedGroups) {
    setFollowed(storedGroups);
    if (storedGroups.length > 0) {
      setGroups(storedGroups);
    }
  }

  // For pills, which call back only after their exit animation: the selection may have changed since they rendered.
  const latest = useRef(groups);
  useLayoutEffect(() => {
    latest.current = groups;
  }, [groups]);

  return {
    groups,
    areStored: storedGroups.length > 0,
    latestGroups: () => latest.current,
    replaceGroups: (next: FilterGroup[]) => {
      latest.current = next;
      setGroups(next);
    },
  };
}
