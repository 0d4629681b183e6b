import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {openStorePage} from '@/features/updates/openStorePage';
import {useGetStoreVersion} from '@/features/updates/useGetStoreVersion';
import {deviceInfo} from '@/platform/deviceInfo';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {isNewerVersion} from './isNewerVersion';

/** The installed version, and a newer one with the way to get it. */
export function AppVersions() {
  const {storeVersion} = useGetStoreVersion();
  return (
    <View style={styles.versions}>
      <Text variant="body">Versiune instalata: {deviceInfo.appVersion}</Text>
      {isNewerVersion(storeVersion, deviceInfo.appVersion) && (
        <Touchable ignoresDoubleTap style={styles.newer} onPress={() => void openStorePage()}>
          <Text variant="body">
            Versiune disponibila:{' '}
            <Text variant="label" tone="primary">
              {storeVersion}
            </Text>
          </Text>
          <VMIcon name={iconsNames.download} customStyles={styles.icon} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  versions: {alignItems: 'center', gap: SMALL_SIZE},
  newer: {flexDirection: 'row', alignItems: 'center', gap: 7, minHeight: 44},
  icon: {width: 20, height: 20},
});
