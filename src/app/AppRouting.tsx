import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {VMAnimatedLoader} from '@/components/VMAnimatedLoader/VMAnimatedLoader';
import {editionConfig} from '@/config/editionConfig';
import {bootSplash} from '@/platform/bootSplash';
import {hardwareBack} from '@/platform/hardwareBack';
import {getAkamaiBlocked, getLoadingState, getMaintenanceState, getStartupState} from '@/state/selectors';

import {AppBlocked} from './gates/AppBlocked';
import {Maintenance} from './gates/Maintenance';
import {Shop} from './Shop';
import {useAppStatus} from './start/useAppStatus';
import {useStartUp} from './start/useStartUp';
import {useTextFonts} from './start/useTextFonts';

/** Blocks Back while the app-wide loader is shown. */
function useBlockedBack(isBlocked: boolean) {
  useEffect(() => (isBlocked ? hardwareBack.subscribe(() => true) : undefined), [isBlocked]);
}

/** Shows the maintenance screen, the blocked screen, the first loading, or the shop. */
export function AppRouting({launchUrl}: {launchUrl: string | null}) {
  useAppStatus();
  useStartUp();
  const maintenance = useSelector(getMaintenanceState);
  const blocked = useSelector(getAkamaiBlocked);
  const startUp = useSelector(getStartupState);
  const isLoading = useSelector(getLoadingState);
  const areFontsSettled = useTextFonts();
  useBlockedBack(isLoading);

  if (!areFontsSettled) {
    return null;
  }
  if (maintenance?.isOn) {
    return <Maintenance />;
  }
  if (blocked?.status) {
    return <AppBlocked message={blocked.message} data={blocked.data} />;
  }
  if (!startUp?.isReady) {
    return bootSplash.isShown ? null : <VMAnimatedLoader active instant />;
  }
  return (
    <>
      <Shop
        launchUrl={launchUrl}
        showWelcome={startUp.showWelcome === true && editionConfig.featureFlags.welcomeScreen}
      />
      <VMAnimatedLoader active={isLoading} withOverlay />
    </>
  );
}
