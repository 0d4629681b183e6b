export type UpdateKind = 'forced' | 'recommended';

const isGreater = (one: string, other: string) =>
  one.length === other.length ? one > other : one.length > other.length;

/** What a store's version asks for: a higher first number must be installed, a higher second one may be. */
export function updateKind(installedVersion: string, storeVersion: string): UpdateKind | undefined {
  const [installedMajor, installedMinor] = installedVersion.split('.');
  const [storeMajor, storeMinor] = storeVersion.split('.');
  if (storeMajor !== installedMajor) {
    return isGreater(storeMajor, installedMajor) ? 'forced' : undefined;
  }
  if (!storeMinor || !installedMinor) {
    return undefined;
  }
  return isGreater(storeMinor, installedMinor) ? 'recommended' : undefined;
}
