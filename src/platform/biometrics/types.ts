export interface Biometrics {
  /**
   * Asks the user to prove who they are, with the device's own code as a way out. Resolves with
   * whether they did; fails when the device has nothing set up to prove it with.
   */
  authenticate(reason: string): Promise<boolean>;
  /** Whether the device has a fingerprint, a face or a code to check. */
  isAvailable(): Promise<boolean>;
}
