export interface AnalyticsSdk {
  /** Sets all consent signals of the service to the same value. */
  setConsent(granted: boolean): Promise<void>;
  setCollectionEnabled(enabled: boolean): Promise<void>;
  logEvent(name: string, params?: object): Promise<void>;
  /** Logs the service's standard purchase event. */
  logPurchase(purchase: object): Promise<void>;
  setUserId(id: string | null): Promise<void>;
}
