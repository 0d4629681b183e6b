import type {PlatformCall, PlatformService} from './types';

declare global {
  /** What the browser's side of the outside services was asked to do, oldest first. */
  var platformCalls: PlatformCall[] | undefined;
}

/** Notes a call that only a phone could carry out, where journeys can read it. */
export function notePlatformCall(service: PlatformService, call: string, ...args: unknown[]) {
  globalThis.platformCalls ??= [];
  globalThis.platformCalls.push({service, call, args});
}
