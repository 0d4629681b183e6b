import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import {openTab} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {permissions} from '@/platform/permissions';
import {useGeneralMessage} from '@/state/generalMessage/GeneralMessageProvider';

import {scannedSku} from './scannedSku';

const isInCatalogue = (sku: string) =>
  orvikAxiosInstance.get(`/catalog/product/${encodeURIComponent(sku)}`).then(
    () => true,
    () => false,
  );

/** Opens the product whose code the camera sees. */
export function useQRScanner() {
  const navigation = useAppNavigation();
  const {message, addMessage} = useGeneralMessage();
  const [isAllowed, setIsAllowed] = useState(false);
  const [isScanning, setIsScanning] = useState(true);
  // The camera reports a code many times over, also before its view is drawn without scanning.
  const isReading = useRef(false);
  const refusedCode = useRef<string>(undefined);

  const leaveWithoutCamera = () => {
    if (navigation.isFocused()) {
      addMessage('Nu ai oferit permisiunile necesare pentru a putea folosi camera', 'error');
      navigation.goBack();
    }
  };

  const admit = useEffectEvent((isGranted: boolean) => {
    if (isGranted) {
      setIsAllowed(true);
    } else {
      leaveWithoutCamera();
    }
  });
  useEffect(() => {
    permissions.check('camera').then(status => admit(status === 'granted'));
  }, []);

  const showNotOurProduct = (code: string) => {
    refusedCode.current = code;
    isReading.current = false;
    setIsScanning(true);
    addMessage(t('qrScanner:notVelmarProduct'), 'error');
  };

  const readCode = async (code: string) => {
    const isBeingRefused = message !== undefined && code === refusedCode.current;
    if (isReading.current || isBeingRefused) {
      return;
    }
    isReading.current = true;
    setIsScanning(false);
    const sku = scannedSku(code);
    const isOurs = !!sku && (await isInCatalogue(sku));
    if (!navigation.isFocused()) {
      return;
    }
    if (isOurs) {
      openTab(TabRoutes.ProductsTab, ScreenRoutes.Product, {productSKU: sku});
    } else {
      showNotOurProduct(code);
    }
  };

  return {isAllowed, isScanning, readCode, leaveWithoutCamera};
}
