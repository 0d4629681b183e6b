/*
 * Gates the code scanner behind the camera permission. A granted permission leads to the scanner
 * screen, and any other outcome shows a message whose action opens the app's settings.
 */
import type {GeneralMessageType, useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {openAppSettings} from '@/platform/links';
import {permissions} from '@/platform/permissions';

type AddMessage = ReturnType<typeof useGeneralMessage>['addMessage'];

export const CAMERA_REFUSED = 'Nu ai oferit permisiunile necesare pentru a putea folosi camera';

/** Asks for the camera permission and opens the code scanner, or shows where to grant the permission. */
export async function openScanner(addMessage: AddMessage, refusalType: GeneralMessageType = 'error') {
  // The `||` stops at the first success, so a permission that is already granted causes no
  // request.
  const isAllowed =
    (await permissions.check('camera')) === 'granted' || (await permissions.request('camera')) === 'granted';
  if (isAllowed) {
    navigateTo(ScreenRoutes.QRScanner);
  } else {
    addMessage(CAMERA_REFUSED, refusalType, 'Setari', openAppSettings);
  }
}
