export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface Geolocation {
  /**
   * One position, exact to some hundred metres. The system asks the user when it has to. Fails when
   * the user refuses, when no position is found, and after the time limit.
   */
  getCurrentPosition(timeLimit: number): Promise<{coords?: Coordinates | null}>;
}
