import {onlineManager} from '@tanstack/react-query';
import {useEffect, useRef, useState} from 'react';

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useOnForeground} from '@/components/Screen/useOnForeground';
import {editionConfig} from '@/config/editionConfig';
import {useLock} from '@/features/requests/useLock';
import {useUser} from '@/features/session/useUser';
import {t} from '@/i18n';
import {consentPlatform} from '@/platform/consent';
import {consentTemplates} from '@/platform/consent/templates';
import {openAppSettings} from '@/platform/links';
import {permissions} from '@/platform/permissions';
import {pushSdk} from '@/platform/pushSdk';
import {useTheme} from '@/theme/useTheme';

import {changeConsents} from './changeConsents';

/** The message sheet has closed by then. */
const SHEET_DELAY = 1000; // ms

const later = (task: () => void) => () => void setTimeout(task, SHEET_DELAY);

const mayNotify = async () => (await permissions.check('notifications')) === 'granted';

/** Whether the device gets push notifications: the service sends them, and the system shows them. */
async function readPushState() {
  const isAllowed = await mayNotify();
  return (await pushSdk.getSubscription()).isOptedIn && isAllowed;
}

async function warnWithoutPermission() {
  if (!(await mayNotify())) {
    addMessage(
      t('notificationsSettingsScreen:errorMessage'),
      'error',
      t('notificationsSettingsScreen:button'),
      later(() => void openAppSettings()),
    );
  }
}

/** While the device is offline, the app itself says so. */
function showFailure() {
  if (onlineManager.isOnline()) {
    addMessage(t('myAccount:returnProducts:errorMessage'));
  }
  return false;
}

/** The switch of the push notifications, and the privacy settings on which it depends. */
export function usePushSwitch() {
  const {isDark} = useTheme();
  const {getPushNotificationId} = useUser();
  const [isOn, setIsOn] = useState(false);
  const runAlone = useLock();

  const changes = useRef(0);
  const change = (isWanted: boolean) => {
    changes.current += 1;
    setIsOn(isWanted);
  };
  /** An answer from before a change is dropped. */
  const read = () => {
    const before = changes.current;
    readPushState().then(
      isSubscribed => before === changes.current && setIsOn(isSubscribed),
      () => undefined,
    );
  };
  useEffect(read, []);
  useOnForeground(read);

  const openPrivacySettings = () =>
    changeConsents(isDark).then(
      isPushRefused => isPushRefused && change(false),
      // The sheet couldn't be shown, so nothing has changed.
      showFailure,
    );

  /** Resolves to false if the privacy settings don't allow push notifications. */
  const prepare = async () => {
    if (editionConfig.featureFlags.userCentrics) {
      const consent = (await consentPlatform.getConsents()).find(
        ({templateId}) => templateId === consentTemplates.push,
      );
      if (consent && !consent.status) {
        addMessage(
          'Pentru a primi notificari trebuie sa accepti setarile de confidentialitate OneSignal',
          'info',
          'Deschide setari',
          later(() => void openPrivacySettings()),
        );
        return false;
      }
      if (!consent) {
        return true;
      }
    }
    void warnWithoutPermission();
    return true;
  };

  const toggle = () =>
    runAlone(async () => {
      if (isOn) {
        pushSdk.optOut();
      } else if (await prepare().catch(showFailure)) {
        pushSdk.optIn();
      } else {
        return;
      }
      change(!isOn);
      void getPushNotificationId();
    });

  return {isOn, toggle, openPrivacySettings};
}
