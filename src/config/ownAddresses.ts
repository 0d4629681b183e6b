import type {BuildSettings} from './buildSettingsSchema';

/** On phones the shop's addresses are the edition's own. */
export const ownAddresses: Partial<BuildSettings> = {};
