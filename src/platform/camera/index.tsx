import {CameraView} from 'expo-camera';

import type {QrCodeCameraProps} from './types';

export type {QrCodeCameraProps} from './types';

export function QrCodeCamera({isScanning, onCode, onFailure, testID, style}: QrCodeCameraProps) {
  return (
    <CameraView
      facing="back"
      barcodeScannerSettings={{barcodeTypes: ['qr']}}
      onBarcodeScanned={isScanning ? ({data}) => onCode(data ?? '') : undefined}
      onMountError={onFailure}
      testID={testID}
      style={style}
    />
  );
}
