import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {FORBIDDEN_STATUS_CODE} from '@/constants/constants';
import {requestCategoryTree} from '@/features/categories/categoryRequests';
import {hasStatus} from '@/gateway/hasStatus';
import {t} from '@/i18n';
import {appRestart} from '@/platform/appRestart';
import {bootSplash} from '@/platform/bootSplash';
import {clearAkamaiBlocked} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {FullScreenNotice} from './FullScreenNotice';

const RESTART_DELAY = 100; // ms
const LOCK_DURATION = 30_000; // ms

type AppBlockedProps = {
  /** The reference for the support; may be empty. */
  message: string;
  data: ({name: string; value: string} | undefined)[];
};

/** Replaces the app while the backend's firewall blocks this device. */
export function AppBlocked({message, data}: AppBlockedProps) {
  const {colors, roles} = useTheme();
  const dispatch = useAppDispatch();
  const [isLocked, setIsLocked] = useState(false);
  const restart = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!isLocked) {
      return undefined;
    }
    const timer = setTimeout(() => setIsLocked(false), LOCK_DURATION);
    return () => clearTimeout(timer);
  }, [isLocked]);

  const retry = async () => {
    try {
      await requestCategoryTree();
      dispatch(clearAkamaiBlocked());
    } catch (error) {
      if (hasStatus(error, FORBIDDEN_STATUS_CODE)) {
        setIsLocked(true);
        return;
      }
    }
    // Two presses get the same answer.
    clearTimeout(restart.current);
    restart.current = setTimeout(() => appRestart.restart(), RESTART_DELAY);
  };

  return (
    <FullScreenNotice
      title={t('appBlocked:title')}
      button={t('appBlocked:button')}
      disabled={isLocked}
      disabledColor={themeStyles.lightGray}
      onPress={() => void retry()}
      onLayout={() => bootSplash.hide({fade: true})}
    >
      {message !== '' && (
        <View
          style={[
            styles.reference,
            {backgroundColor: colors.inputBackground, borderColor: roles.innerDivider},
          ]}
        >
          <Text selectable style={[styles.message, {color: roles.text}]}>
            {message}
          </Text>
          {data.map(
            entry =>
              entry?.value && (
                <Text key={entry.name} selectable style={[styles.name, {color: roles.text}]}>
                  {entry.name}: <Text style={styles.value}>{entry.value}</Text>
                </Text>
              ),
          )}
        </View>
      )}
    </FullScreenNotice>
  );
}

const styles = StyleSheet.create({
  reference: {
    width: '90%',
    marginTop: MEDIUM_SIZE,
    padding: DEFAULT_SIZE,
    borderWidth: 1,
    ...leafCorners,
  },
  message: {
    fontFamily: fonts.regularFont,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    marginBottom: 5,
  },
  name: {fontFamily: fonts.mediumBoldFont, fontSize: 13, lineHeight: 18, textAlign: 'center', marginTop: 5},
  value: {fontFamily: fonts.boldFont},
});
