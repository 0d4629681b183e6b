const numbersOf = (version: string) => version.split('.').map(part => Number.parseInt(part, 10));

/** Whether "5.10.0" comes after "5.9.3": compares three numbers. A missing one is neither greater nor equal. */
export function isNewerVersion(version: string, installed: string): boolean {
  const [ours, others] = [numbersOf(version), numbersOf(installed)];
  const firstDifference = [0, 1, 2].find(place => ours[place] !== others[place]);
  return firstDifference !== undefined && ours[firstDifference] > others[firstDifference];
}
