/*
 * Lays the camera, the frame and a hint over a black screen, with a close button on top. The
 * scanning itself is left to useQRScanner: the camera is mounted only once the hook allows it, and
 * its codes and failures go straight back to the hook. Until then the shopper sees just the
 * background and the close button, and can leave.
 */
import {StatusBar, StyleSheet, TouchableOpacity, useWindowDimensions, View} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {QrCodeCamera} from '@/platform/camera';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {activeOpacity} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {ScanningFrame} from './ScanningFrame';
import {useQRScanner} from './useQRScanner';

/**
 * Also part of the title's position: in a window 800 high its top is 400 + 120 - 24 = 496, so a
 * single line ends at 520. The frame's bottom edge is at 400 + 70 = 470, which leaves a gap of 26.
 */
const LINE_HEIGHT = 24;

export function QRScannerScreen() {
  const navigation = useAppNavigation();
  // Taken from the hook so that the title moves with the middle of the window when its size
  // changes.
  const {height: windowHeight} = useWindowDimensions();
  const {isAllowed, isScanning, readCode, leaveWithoutCamera} = useQRScanner();

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      {isAllowed && (
        <>
          <QrCodeCamera
            testID="QRScanner/Camera"
            isScanning={isScanning}
            onCode={readCode}
            onFailure={leaveWithoutCamera}
            style={StyleSheet.absoluteFill}
          />
          <ScanningFrame />
          <Text style={[styles.title, {top: windowHeight / 2 + 120 - LINE_HEIGHT}]}>
            {t('qrScanner:scanProduct')}
          </Text>
        </>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Inchide"
        testID="QRScanner/Close"
        activeOpacity={activeOpacity}
        {...touchArea(12)}
        style={styles.close}
        onPress={() => navigation.goBack()}
      >
        <VMIconFont name="close" size={20} color="white" />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: 'black'},
  close: {position: 'absolute', top: 52, right: 22},
  title: {
    position: 'absolute',
    left: 0,
    right: 0,
    color: 'white',
    fontFamily: fonts.boldFont,
    fontSize: 18,
    lineHeight: LINE_HEIGHT,
    textAlign: 'center',
  },
});
