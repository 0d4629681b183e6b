/*
 * Starts push, consents and the bot protection when the app mounts, and reports the links that
 * open it. The launch link comes in as an argument and later ones through the Linking listener;
 * both go through reportLink.
 */
import {useEffect} from 'react';
import {Linking} from 'react-native';

import {buildSettings} from '@/config/buildSettings';
import {editionConfig} from '@/config/editionConfig';
import {consentsApplied, startConsents} from '@/features/consent/serviceConsents';
import {pushSdk} from '@/platform/pushSdk';
import {sensor} from '@/platform/sensor';
import {trackDeepLink} from '@/tracking/tracking';

/** The bot protection starts after the first screen has rendered, to not delay it. */
const STARTUP_CONFIGURATION_DELAY = 3000;

/**
 * Links that arrive before consentsApplied resolves wait for it and are tracked afterwards.
 */
const reportLink = (url: string) => void consentsApplied.then(() => trackDeepLink(url));

/** Starts the outside services, once per app start. */
export function useOutsideServices(launchUrl: string | null | undefined) {
  useEffect(() => {
    pushSdk.start({isConsentRequired: editionConfig.featureFlags.userCentrics});
    void startConsents();
    setTimeout(() => {
      if (editionConfig.featureFlags.akamai) {
        sensor.configure(buildSettings.ORVIK_URL);
      }
    }, STARTUP_CONFIGURATION_DELAY);
    const links = Linking.addEventListener('url', ({url}) => reportLink(url));
    return () => links.remove();
  }, []);

  useEffect(() => {
    // Null means no link and undefined not yet known; neither is reported.
    if (launchUrl) {
      reportLink(launchUrl);
    }
  }, [launchUrl]);
}
