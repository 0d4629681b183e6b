export type PlatformService =
  'analytics' | 'social' | 'push' | 'consent' | 'crash' | 'sensor' | 'ads' | 'review' | 'links';

export interface PlatformCall {
  service: PlatformService;
  call: string;
  args: unknown[];
}
