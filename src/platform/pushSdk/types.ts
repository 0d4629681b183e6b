export interface PushSubscription {
  /** Undefined until the service has assigned an id to the device. */
  id: string | null;
  isOptedIn: boolean;
}

export interface PushClick {
  launchUrl?: string;
  url?: string;
  topic?: string;
}

export interface PushSdk {
  /** Prepares the service and asks for the notification permission while it can still be asked for. */
  start(options: {isConsentRequired: boolean}): void;
  setConsentGiven(granted: boolean): void;
  /** Links the device to a customer. */
  signIn(externalId: string): void;
  signOut(): void;
  addTag(key: string, value: string): void;
  getSubscription(): Promise<PushSubscription>;
  optIn(): void;
  optOut(): void;
  subscribeToSubscriptionChanges(listener: (subscription: PushSubscription) => void): () => void;
  subscribeToClicks(listener: (click: PushClick) => void): () => void;
  isLocationShared(): Promise<boolean>;
  requestLocationPermission(): void;
}
