/*
 * Connects the app to the native module for brands' ads. Each call goes through optional chaining,
 * so a build that lacks the module shows no ads instead of crashing. configure has to succeed
 * before ads are requested.
 */
import {NativeModules} from 'react-native';

import {buildSettings} from '@/config/buildSettings';

import type {DisplayAd, RetailMedia} from './types';

export type {DisplayAd, RetailMedia} from './types';

interface NativeRetailMedia {
  setupClient(options: {baseUrl: string; appKey: string}): Promise<unknown>;
  getContent(options?: {additionalData: Record<string, string>[]}): Promise<{
    data: {displayAd?: DisplayAd[]} | null;
  }>;
  reportImpression(report: Record<string, string>): Promise<unknown>;
  onAdsLayout(layout: object): void;
  onScroll(scroll: object): void;
}

/** The module isn't public, so it can be missing in a build. */
const nativeModule: NativeRetailMedia | undefined = NativeModules.FootPrintsAI;

export const retailMedia: RetailMedia = {
  configure: async () => {
    await nativeModule?.setupClient({
      baseUrl: buildSettings.FOOTPRINTS_URL,
      appKey: buildSettings.FOOTPRINTS_KEY,
    });
  },
  // A missing module, null data and an answer without ads all give an empty list. A rejected
  // request is passed on, so callers have to handle it.
  getDisplayAds: async categoryKey => {
    const answer = await nativeModule?.getContent(
      categoryKey ? {additionalData: [{screenIdentifier: categoryKey}]} : undefined,
    );
    return answer?.data?.displayAd ?? [];
  },
  // Returns without waiting, and a failed report is dropped, so it can't disturb the visit itself.
  reportVisit: ({campaignId, adId}) => {
    nativeModule
      ?.reportImpression({actionType: 'visit', requestType: 'action', campaignId, adId})
      .catch(() => undefined);
  },
  reportLayout: layout => nativeModule?.onAdsLayout(layout),
  reportScroll: scroll => nativeModule?.onScroll(scroll),
};
