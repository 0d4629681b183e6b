/** Numbers that look random and are the same at each start. */
export interface Random {
  /** 0 (included) to 1 (excluded). */
  next(): number;
  /** A whole number from `low` to `high`, both included. */
  between(low: number, high: number): number;
  pick<T>(list: readonly T[]): T;
  /** True in `share` of all calls. */
  chance(share: number): boolean;
  /** `count` different entries, in an order of their own. */
  sample<T>(list: readonly T[], count: number): T[];
  /** A stream of its own, so that one family's data does not shift when another one grows. */
  branch(name: string): Random;
}

export function createRandom(seed: number): Random {
  let state = seed >>> 0;
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const between = (low: number, high: number) => low + Math.floor(next() * (high - low + 1));
  return {
    next,
    between,
    pick: list => list[between(0, list.length - 1)],
    chance: share => next() < share,
    sample: (list, count) => {
      const rest = [...list];
      return Array.from({length: Math.min(count, rest.length)}, () =>
        rest.splice(between(0, rest.length - 1), 1),
      ).flat();
    },
    branch: name => createRandom((seed ^ hashText(name)) >>> 0),
  };
}

export function hashText(text: string): number {
  let hash = 2166136261;
  for (let index = 0; index < text.length; index++) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16777619);
  }
  return hash >>> 0;
}
