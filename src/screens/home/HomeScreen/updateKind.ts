/**
 * Tells from the major and minor numbers whether a store version is a forced update, a recommended
 * one or none.
 */
export type UpdateKind = 'forced' | 'recommended';

/**
 * Compares digits without leading zeros: the longer number is greater, so "10" beats "9".
 */
const isGreater = (one: string, other: string) =>
  one.length === other.length ? one > other : one.length > other.length;

/** A new major version is forced, a new minor version is recommended. */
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
