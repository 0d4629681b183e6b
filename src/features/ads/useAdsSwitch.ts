import {buildSettings} from '@/config/buildSettings';
import {editionConfig} from '@/config/editionConfig';
import {useFeatureFlag} from '@/config/featureFlags';

/** Whether brands may advertise here: never in the test environment, and only while the shop allows it. */
export function useAdsSwitch(): boolean {
  const isSwitchedOn = useFeatureFlag().getFeatureFlagValue('footPrintsAI');
  return isSwitchedOn && editionConfig.featureFlags.footPrintsAI && buildSettings.ENV_NAME !== 'Stage';
}
