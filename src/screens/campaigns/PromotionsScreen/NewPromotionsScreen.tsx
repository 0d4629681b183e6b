/*
 * Turns the route parameters into the opened place and shows its page, keyed by the campaign's URL
 * so that another URL mounts a fresh page without the previous one's state.
 */
import {useRouteParams} from '@/navigation/routeParams';

import {CampaignPage} from './CampaignPage';
import {getCampaignUrl, openedPlace} from './campaignPlace';

export function NewPromotionsScreen() {
  const opened = openedPlace(useRouteParams<'PromotionsScreen'>());
  return <CampaignPage key={getCampaignUrl(opened)} opened={opened} />;
}
