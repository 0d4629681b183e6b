export interface Biometrics {
  /** Whether the device has a sensor that is set up. */
  isAvailable(): Promise<boolean>;
  /**
   * Asks the user to prove who they are; the device's own code counts too. Answers whether they did,
   * and fails when the device has nothing to prove it with.
   */
  authenticate(): Promise<boolean>;
}
