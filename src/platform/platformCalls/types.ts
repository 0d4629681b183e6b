/**
 * One recorded call: its service, its name and its arguments in the order given.
 */
export type PlatformService =
  'analytics' | 'social' | 'push' | 'consent' | 'crash' | 'sensor' | 'ads' | 'links';

export interface PlatformCall {
  service: PlatformService;
  call: string;
  args: unknown[];
}
