/*
 * Turns the shop's website configuration, a list of code and value pairs, into store actions and
 * feature flags. Values are JSON text, except the communication label, which is used as it stands.
 * loadWebsiteConfiguration applies the whole list, and refreshFeatureFlags asks for the flags
 * alone; both pass the flags through the same check.
 */
import {buyBackConfig} from '@/gateway/answers/content';
import {anything, type Form} from '@/gateway/answers/forms';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {FeatureFlags, WebsiteConfigEntry} from '@/models/content';
import {setCommunicationMenuName} from '@/state/general/actions';
import {
  getGlobalConfig,
  setAdyenConfig,
  setBuyBackConfig,
  setContactInfoConfig,
  setTeleSalesConfig,
} from '@/state/globalConfig/actions';
import type {AppStore} from '@/state/store';

type SetFeatureFlags = (flags: FeatureFlags) => void;
type ConfigurationAnswer = {website_configs: WebsiteConfigEntry[]};

/**
 * Each row holds the entry's code, its action and the form that its parsed value goes through.
 * Rows are applied from top to bottom.
 */
const RECORD_SETTINGS = [
  ['buyback', setBuyBackConfig, buyBackConfig],
  ['adyenConfig', setAdyenConfig, anything],
  ['contactConfig', setContactInfoConfig, anything],
  ['telesalesConfig', setTeleSalesConfig, anything],
] as const;

/**
 * If a code occurs twice, the first entry wins.
 */
const valueOf = (entries: WebsiteConfigEntry[], code: string) =>
  entries.find(entry => entry.code === code)?.value;

/** The entry's parsed JSON value; null if it is missing, malformed or empty. */
function parsedValue(entries: WebsiteConfigEntry[], code: string, form: Form<any> = anything) {
  try {
    const value = JSON.parse(valueOf(entries, code) ?? 'null');
    // Falsy JSON such as 0 or false counts as empty. The form runs inside the try, so one that
    // throws also gives null.
    return value ? form(value) : null;
  } catch {
    return null;
  }
}

function applyFeatureFlags(entries: WebsiteConfigEntry[], setFeatureFlags: SetFeatureFlags) {
  const flags = parsedValue(entries, 'featureFlags');
  if (typeof flags === 'object' && flags !== null && !Array.isArray(flags)) {
    setFeatureFlags(flags);
  }
}

export function applyWebsiteConfiguration(
  entries: WebsiteConfigEntry[],
  dispatch: AppStore['dispatch'],
  setFeatureFlags: SetFeatureFlags,
) {
  for (const [code, action, form] of RECORD_SETTINGS) {
    const value = parsedValue(entries, code, form);
    // Without a readable value nothing is dispatched, and the setting stays as it was.
    if (value) {
      dispatch(action(value));
    }
  }
  applyFeatureFlags(entries, setFeatureFlags);
  // Unlike the settings above, this one is dispatched even when the entry can't be read, and the
  // action then carries null.
  dispatch(getGlobalConfig(parsedValue(entries, 'fintaraConfig')));
  const communicationLabel = valueOf(entries, 'accountMenuCommunicationLabel');
  if (communicationLabel) {
    dispatch(setCommunicationMenuName(communicationLabel));
  }
}

/** Loads the shop's settings. If that fails, the app uses its defaults. */
export async function loadWebsiteConfiguration(
  dispatch: AppStore['dispatch'],
  setFeatureFlags: SetFeatureFlags,
) {
  const answer = await orvikAxiosInstance.get<ConfigurationAnswer>('/config/website').catch(() => undefined);
  if (answer) {
    applyWebsiteConfiguration(answer.data.website_configs, dispatch, setFeatureFlags);
  }
}

export async function refreshFeatureFlags(setFeatureFlags: SetFeatureFlags) {
  const answer = await orvikAxiosInstance
    .get<ConfigurationAnswer>('/config/website?code=featureFlags')
    .catch(() => undefined);
  // After a failed request the empty list yields no flags, so setFeatureFlags isn't called.
  applyFeatureFlags(answer?.data.website_configs ?? [], setFeatureFlags);
}
