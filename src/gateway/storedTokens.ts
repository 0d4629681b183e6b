import {CanceledError} from 'axios';

import {browserTabs} from '@/platform/browserTabs';
import {appStorage, deviceStorage, secureStorage} from '@/platform/storage';

import {gatewayHandlers} from './gatewayHandlers';

export const USER_TOKEN_KEY = 'userToken';
export const CART_TOKEN_KEY = 'cartToken';
/** Keys of older versions of the app, whose records contained the tokens. */
const LEGACY_USER_KEY = 'userInfo';
const LEGACY_CART_KEY = 'cartInfo';

type LegacyRecord = Record<string, any>;

function parseRecord(text: string | null): LegacyRecord | undefined {
  try {
    const record = text === null ? undefined : JSON.parse(text);
    return record && typeof record === 'object' ? record : undefined;
  } catch {
    return undefined;
  }
}

const tokenText = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

const readLegacyText = (key: string) => deviceStorage.getItem(key).catch(() => null);
const readSecureToken = async () => tokenText(await secureStorage.getItem(USER_TOKEN_KEY).catch(() => null));

/** The token of this tab's session; undefined until it has been read. Other tabs can change the stored one. */
let own: {token: string | undefined} | undefined;

/** Stores the token of a customer who has signed in. All further requests are sent with it. */
export function storeCustomerToken(token: string): Promise<void> {
  own = {token};
  return secureStorage.setItem(USER_TOKEN_KEY, token);
}

let lastChange: Promise<unknown> = Promise.resolve();

/** Moving and removing tokens is queued, so that a token being moved is removed by a sign-out too. */
function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const result = lastChange.then(change);
  lastChange = result.catch(() => undefined);
  return result;
}

async function moveLegacyCustomerToken(): Promise<string | undefined> {
  const stored = await readSecureToken();
  const token = stored ?? tokenText(parseRecord(await readLegacyText(LEGACY_USER_KEY))?.token);
  try {
    if (token && !stored) {
      await storeCustomerToken(token);
    }
    await deviceStorage.removeItem(LEGACY_USER_KEY);
  } catch {
    // The next request tries again.
  }
  return token;
}

export async function readCustomerToken(): Promise<string | undefined> {
  const [token, legacyUser] = await Promise.all([readSecureToken(), readLegacyText(LEGACY_USER_KEY)]);
  return legacyUser === null ? token : inTurn(moveLegacyCustomerToken);
}

/**
 * The customer's token for a request. If another tab has changed the account, nothing is sent: the request was meant for
 * the previous one, and the app starts over.
 */
export async function readSessionToken(): Promise<string | undefined> {
  const session = own;
  const token = await readCustomerToken();
  if (browserTabs.shareStorage && session && session.token !== token) {
    // Once, however many requests notice it.
    if (own === session) {
      own = undefined;
      gatewayHandlers()?.onAccountChanged();
    }
    throw new CanceledError('Another tab has changed the account');
  }
  own ??= {token};
  return token;
}

browserTabs.onSecretChange(USER_TOKEN_KEY, () => void readSessionToken().catch(() => undefined));

/** The first request removes the old record, so its cart is kept here until the start-up restores it. */
let legacyCart: LegacyRecord | undefined;

async function moveLegacyCart() {
  const text = await readLegacyText(LEGACY_CART_KEY);
  if (text === null) {
    return;
  }
  legacyCart = parseRecord(text);
  const token = tokenText(legacyCart?.cart?.token);
  if (token && !appStorage.getString(CART_TOKEN_KEY)) {
    appStorage.set(CART_TOKEN_KEY, token);
  }
  await deviceStorage.removeItem(LEGACY_CART_KEY).catch(() => undefined);
}

export async function readCartToken(): Promise<string | undefined> {
  if ((await readLegacyText(LEGACY_CART_KEY)) !== null) {
    await inTurn(moveLegacyCart);
  }
  return appStorage.getString(CART_TOKEN_KEY);
}

/** Returns the cart stored by an older version of the app, once. */
export async function takeLegacyCart(): Promise<LegacyRecord | undefined> {
  await inTurn(moveLegacyCart);
  const cart = legacyCart;
  legacyCart = undefined;
  return cart;
}

/** Removes all tokens, also if one of them fails. Resolves with the errors. */
export const removeStoredTokens = (): Promise<unknown[]> =>
  inTurn(async () => {
    legacyCart = undefined;
    const removals = [
      () => {
        own = {token: undefined};
        return secureStorage.removeItem(USER_TOKEN_KEY);
      },
      () => deviceStorage.removeItem(LEGACY_USER_KEY),
      () => deviceStorage.removeItem(LEGACY_CART_KEY),
      async () => appStorage.remove(CART_TOKEN_KEY),
    ];
    const results = await Promise.allSettled(removals.map(async remove => remove()));
    return results.flatMap(result => (result.status === 'rejected' ? [result.reason] : []));
  });
