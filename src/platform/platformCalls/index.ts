import type {PlatformCall, PlatformService} from './types';

declare global {
  /** The calls of the outside services in browsers, oldest first. */
  var platformCalls: PlatformCall[] | undefined;
}

/** Records a call that is only possible on phones, for the journeys. */
export function notePlatformCall(service: PlatformService, call: string, ...args: unknown[]) {
  globalThis.platformCalls ??= [];
  globalThis.platformCalls.push({service, call, args});
}
