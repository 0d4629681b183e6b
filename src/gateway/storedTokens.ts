import {appStorage, deviceStorage, secureStorage} from '@/platform/storage';

export const USER_TOKEN_KEY = 'userToken';
export const CART_TOKEN_KEY = 'cartToken';
/** Records of older versions of the app. */
export const LEGACY_USER_KEY = 'userInfo';
export const LEGACY_CART_KEY = 'cartInfo';

function parseRecord(text: string | null): Record<string, any> | undefined {
  try {
    const record = text === null ? undefined : JSON.parse(text);
    return record && typeof record === 'object' ? record : undefined;
  } catch {
    return undefined;
  }
}

const tokenText = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

export async function readCustomerToken(): Promise<string | undefined> {
  const [token, legacyUser] = await Promise.all([
    secureStorage.getItem(USER_TOKEN_KEY).catch(() => null),
    deviceStorage.getItem(LEGACY_USER_KEY).catch(() => null),
  ]);
  return tokenText(token) ?? tokenText(parseRecord(legacyUser)?.token);
}

/** The cart token; that of an older version's record moves to its present place first. */
export async function readCartToken(): Promise<string | undefined> {
  const legacyCart = await deviceStorage.getItem(LEGACY_CART_KEY).catch(() => null);
  const stored = appStorage.getString(CART_TOKEN_KEY);
  if (legacyCart === null || stored) {
    return stored;
  }
  const legacyToken = tokenText(parseRecord(legacyCart)?.cart?.token);
  if (legacyToken) {
    appStorage.set(CART_TOKEN_KEY, legacyToken);
  }
  await deviceStorage.removeItem(LEGACY_CART_KEY).catch(() => undefined);
  return legacyToken;
}
