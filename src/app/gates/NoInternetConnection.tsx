import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {toast} from '@/components/Toast/toast';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {appRestart} from '@/platform/appRestart';
import {network} from '@/platform/network';
import {themeStyles} from '@/theme/palettes';
import {useTheme} from '@/theme/useTheme';

import {readConnection, unknownConnectivity} from './connectivity';
import {FullScreenNotice} from './FullScreenNotice';

const RESTART_DELAY = 100; // ms
const TOAST_OFFSET = 60;

function restartApp() {
  Services.analyticsService.logEvent('RestartApp_NoInternet');
  setTimeout(() => appRestart.restart(), RESTART_DELAY);
}

/**
 * An app that starts without a connection waits behind a cover for it. One that loses it later says so, and
 * offers to start again once it is back.
 */
export function NoInternetConnection() {
  const insets = useSafeAreaInsets();
  const {colors, isDark} = useTheme();
  const connectivity = useRef(unknownConnectivity);
  const [isConnected, setIsConnected] = useState<boolean | null>(null);
  const [isCovered, setIsCovered] = useState(false);

  const showLoss = () =>
    toast.show({
      type: 'error',
      text1: '⚠ Lipsa conexiune internet',
      text2: 'Va rugam să verificati setarile dvs. de internet',
      autoHide: false,
      swipeable: false,
      offset: insets.top + TOAST_OFFSET,
    });

  const showRecovery = () =>
    toast.show({
      type: 'success',
      text1: '✅ Conexiune restabilita',
      text2: 'Unele servicii ar putea sa nu functioneze corect. Apasati pentru a reincarca aplicatia',
      autoHide: false,
      offset: insets.top + TOAST_OFFSET,
      onPress: () => {
        toast.hide();
        restartApp();
      },
    });

  const follow = useEffectEvent((reading: boolean | null) => {
    setIsConnected(reading);
    const {next, notice} = readConnection(connectivity.current, reading);
    connectivity.current = next;
    if (next.start === 'offline' && reading === false) {
      setIsCovered(true);
    }
    if (notice === 'loss') {
      showLoss();
    } else if (notice) {
      toast.hide();
      if (notice === 'recovery') {
        showRecovery();
      }
    }
  });

  useEffect(() => {
    let lastReading: boolean | null | undefined;
    return network.subscribe(state => {
      // Also called when only the type or strength of the connection changes.
      if (state.isConnected !== lastReading) {
        lastReading = state.isConnected;
        follow(state.isConnected);
      }
    });
  }, []);

  if (!isCovered) {
    return null;
  }
  return (
    <FullScreenNotice
      title={t('noInternetConnection:title')}
      button={t('noInternetConnection:button')}
      disabled={isConnected !== true}
      disabledColor={isDark ? colors.disabledGray : themeStyles.lightGray}
      onPress={() => {
        restartApp();
        setIsCovered(false);
      }}
    />
  );
}
