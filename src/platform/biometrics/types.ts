export interface Biometrics {
  /** Whether the device has a sensor that is set up. */
  isAvailable(): Promise<boolean>;
  /**
   * Asks the user to authenticate with biometrics or the device's passcode. Resolves with whether they did; rejects if
   * the device supports neither.
   */
  authenticate(): Promise<boolean>;
}
