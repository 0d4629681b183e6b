import type {Id} from '@/models/common';

import {type Page, usePagedRequest} from './usePagedRequest';
import type {RequestKey} from './useRequestKey';

/**
 * For the options of `useChange`, when the change adds a record to a list: `...addsTo(loadLatest, isSent, known)`. An
 * added record proves the change only if it holds what was sent, because another device may have added something, too.
 * `loadLatest` loads the list or, if it has pages, the one with the latest records. `known` are the records before the
 * change, undefined if they haven't been read.
 */
export const addsTo = <Item extends {id?: Id | null}, Input>(
  loadLatest: () => Promise<Item[]>,
  isSent: (record: Item, input: Input) => boolean | Promise<boolean>,
  known: Item[] | undefined,
) => ({
  findAnswer: async (input: Input): Promise<Item | null> => {
    if (!known) {
      throw new Error('A record that holds what was sent may be older than the change');
    }
    const added = (await loadLatest()).filter(({id}) => !known.some(record => record.id === id));
    for (const record of added) {
      if (await isSent(record, input)) {
        return record;
      }
    }
    if (added.length > 0) {
      throw new Error('The added record may be another one, or the backend writes it in another way');
    }
    return null;
  },
});

/**
 * The records that exist when a form opens, for `addsTo`. The form can be sent before they are there. A screen that lists
 * them has the same key, because two keys would send the same request twice.
 */
export const useKnownRecords = <Item extends {id: Id}>(
  key: RequestKey,
  loadPage: (page: number) => Promise<Page<Item>>,
  isEnabled = true,
) => {
  const {items, error, isFetching} = usePagedRequest(key, loadPage, {idOf: ({id}) => id, isEnabled});
  // Until the list has been read again, it may lack what was added a moment ago.
  return error || isFetching ? undefined : items;
};
