/** Synchronous storage for small values that are needed while rendering or sending. */
export interface SynchronousStorage {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
}

export interface AsynchronousStorage<Key extends string = string> {
  getItem(key: Key): Promise<string | null>;
  setItem(key: Key, value: string): Promise<void>;
  removeItem(key: Key): Promise<void>;
}

/** All that the app stores as secrets: the customer's token and the password of quick sign-in. */
export const SECRETS = ['userToken', 'biometricLoginPassword'] as const;

export type SecretStorage = AsynchronousStorage<(typeof SECRETS)[number]>;
