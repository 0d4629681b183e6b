/** The bot protection that login and other sensitive requests pass. */
export interface Sensor {
  configure(baseUrl: string): void;
  /** Nothing when the device has no sensor. */
  getSensorData(): Promise<string | undefined>;
}
