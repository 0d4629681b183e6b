import {buildSettings} from '@/config/buildSettings';
import {editionConfig} from '@/config/editionConfig';
import {useFeatureFlag} from '@/config/featureFlags';

/** Whether ads are switched on. The test environment never has any. */
export function useAdsSwitch(): boolean {
  const isSwitchedOn = useFeatureFlag().getFeatureFlagValue('footPrintsAI');
  return isSwitchedOn && editionConfig.featureFlags.footPrintsAI && buildSettings.ENV_NAME !== 'Stage';
}
