import {useLayoutEffect, useRef, useState} from 'react';
import {useSelector} from 'react-redux';

import type {FilterGroup} from '@/models/filters';
import {getFiltersLayeredNavigation} from '@/state/selectors';

import type {Groups} from '@/features/filters/filterGroups';

/**
 * The filter groups with the shopper's marks, which show at once. Each answer replaces them; a failed request
 * empties the store's groups, and leaves these with all that was chosen.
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

  // A pill tells of its press once it has shrunk away. Other choices may have been made since it was drawn.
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
