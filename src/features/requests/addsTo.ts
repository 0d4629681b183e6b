import type {Id} from '@/models/common';

/**
 * For the options of `useChange`, when the change adds a record to a list: `...addsTo(loadLatest, isSent)`. An added
 * record proves the change only if it holds what was sent, because another device may have added something, too.
 * `loadLatest` loads the list or, if it has pages, the one with the latest records.
 */
export const addsTo = <Item extends {id?: Id | null}, Input>(
  loadLatest: () => Promise<Item[]>,
  isSent: (record: Item, input: Input) => boolean | Promise<boolean>,
) => ({
  readBefore: loadLatest,
  findAnswer: async (input: Input, before: Item[] | undefined): Promise<Item | null> => {
    const latest = await loadLatest();
    const added = latest.filter(({id}) => !before?.some(record => record.id === id));
    for (const record of added) {
      if (await isSent(record, input)) {
        if (before) {
          return record;
        }
        throw new Error('The record may be older than the change');
      }
    }
    if (before && added.length > 0) {
      throw new Error('The added record may be another one, or the backend writes it in another way');
    }
    return null;
  },
});
