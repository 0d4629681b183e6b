/** Taken from the first reading of the network; it holds until the app starts again. */
export type Connectivity = {
  start: 'unknown' | 'online' | 'offline';
  /** A lost connection was reported and its return not yet. */
  isLossShown: boolean;
};

export type ConnectivityNotice = 'loss' | 'recovery' | 'none';

export const unknownConnectivity: Connectivity = {start: 'unknown', isLossShown: false};

/**
 * What follows from a reading: the next state, and the notice that is to be on the screen now ("none" takes
 * the present one away). Without a notice nothing changes there.
 */
export function readConnection(
  {start, isLossShown}: Connectivity,
  isConnected: boolean | null,
): {next: Connectivity; notice?: ConnectivityNotice} {
  if (isConnected === null) {
    return {next: {start, isLossShown}};
  }
  const knownStart = start === 'unknown' ? (isConnected ? 'online' : 'offline') : start;
  if (knownStart === 'offline') {
    return {next: {start: knownStart, isLossShown}};
  }
  if (!isConnected) {
    return {next: {start: knownStart, isLossShown: true}, notice: 'loss'};
  }
  return {next: {start: knownStart, isLossShown: false}, notice: isLossShown ? 'recovery' : 'none'};
}
