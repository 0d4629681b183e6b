/*
 * Reads the campaign parameters from a link that opened the app and reports them as one event.
 * Links without a campaign are passed over silently.
 */
import {CqCampaignParams, FirebaseEvent, FirebaseParam, UTMCampaignParams} from './eventNames';
import {reportEvent} from './reportEvent';

/** The campaign parameters of a link; undefined without a click id or source. */
function readCampaign(url: string) {
  const query = new URLSearchParams(url.split('?')[1]);
  // With `||`, an empty UTM value also falls back to its Cq counterpart.
  const read = (key: 'source' | 'campaign' | 'content' | 'term') =>
    query.get(UTMCampaignParams[key]) || query.get(CqCampaignParams[key]);
  // `query.get` already decodes once and `decodeURI` below a second time: 'a%2520b' becomes
  // 'a%20b', then 'a b'.
  const clickId = query.get(UTMCampaignParams.gclid);
  const source = read('source');
  if (!clickId || !source) {
    return undefined;
  }
  // Campaign tools often encode values twice.
  return {
    [FirebaseParam.medium]: decodeURI(query.get(UTMCampaignParams.medium) ?? ''),
    [FirebaseParam.term]: read('term') ?? undefined,
    [FirebaseParam.source]: decodeURI(source),
    [FirebaseParam.content]: decodeURI(read('content') ?? ''),
    [FirebaseParam.campaign]: decodeURI(read('campaign') ?? ''),
    gclid: decodeURI(clickId),
  };
}

export function trackCampaignFromDeeplink(url: string | null | undefined) {
  // `decodeURI` throws on a malformed sequence such as a lone '%'. Catching it here keeps a bad
  // link from disturbing the caller.
  try {
    const campaign = readCampaign(url ?? '');
    if (campaign) {
      reportEvent(FirebaseEvent.campaignDetails, undefined, () => campaign);
    }
  } catch (error) {
    console.warn('The campaign of a link was not reported:', error);
  }
}
