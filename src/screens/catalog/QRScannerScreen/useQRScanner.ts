/*
 * Takes a scan from the permission check to the opened product. A code that readCode accepts goes
 * through scannedSku and a catalogue request; a hit opens the product, anything else is refused
 * with a message and scanning resumes. The refs isReading and refusal are shared by these steps to
 * drop repeated reports.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {CAMERA_REFUSED} from '@/features/search/VMSearch/openScanner';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import {t} from '@/i18n';
import {openTab} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {permissions} from '@/platform/permissions';

import {scannedSku} from './scannedSku';

/** A refused code that the camera still sees is ignored for this long, so that its message can be closed. */
const REPEAT_PAUSE = 2000; // ms

/**
 * A failed request becomes false instead of an exception, so readCode needs no catch and goes on
 * to refuse the code.
 */
const isInCatalogue = (sku: string) =>
  orvikAxiosInstance.get(pathOf`/catalog/product/${sku}`).then(
    () => true,
    () => false,
  );

/** Opens the product whose QR code the camera reads. */
export function useQRScanner() {
  const navigation = useAppNavigation();
  const {message, addMessage} = useGeneralMessage();
  const [isAllowed, setIsAllowed] = useState(false);
  const [isScanning, setIsScanning] = useState(true);
  // A ref: the camera reports the same code several times before `isScanning` has rendered.
  const isReading = useRef(false);
  const refusal = useRef({code: '', quietUntil: 0});

  const leaveWithoutCamera = () => {
    if (navigation.isFocused()) {
      addMessage(CAMERA_REFUSED, 'error');
      navigation.goBack();
    }
  };

  // An effect event, so that the check runs once on mounting and its answer still meets the
  // current navigation and addMessage.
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
    refusal.current = {code, quietUntil: Date.now() + REPEAT_PAUSE};
    isReading.current = false;
    setIsScanning(true);
    addMessage(t('qrScanner:notVelmarProduct'), 'error');
  };

  const readCode = async (code: string) => {
    // While a message is showing, each report starts the pause anew. If the last such report comes
    // at 5000 ms, the refused code is ignored until 7000 ms.
    if (message) {
      refusal.current.quietUntil = Date.now() + REPEAT_PAUSE;
    }
    const isRefused = code === refusal.current.code && Date.now() < refusal.current.quietUntil;
    if (isReading.current || isRefused) {
      return;
    }
    isReading.current = true;
    setIsScanning(false);
    const sku = scannedSku(code);
    // Without a SKU, undefined or empty, no request is made and the code is refused straight away.
    const isOurs = !!sku && (await isInCatalogue(sku));
    // The shopper may have closed the scanner during the request; neither a product nor a message
    // should then appear over another screen.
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
