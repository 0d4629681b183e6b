/** `start`: whether the app was started offline, from the first network state. */
export type Connectivity = {
  start: 'unknown' | 'online' | 'offline';
  /** The notice about a lost connection was shown, but not yet the one about its return. */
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
