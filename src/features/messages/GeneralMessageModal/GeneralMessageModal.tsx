import {useEffect, useRef, useState} from 'react';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {GeneralErrorSheet} from '@/components/GeneralErrorSheet/GeneralErrorSheet';
import type {SheetHandle} from '@/components/sheet/Sheet';
import {ModalNames} from '@/navigation/routes';
import {setCartError} from '@/state/cart/actions';
import {useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useAppDispatch} from '@/state/storeHooks';

// The sheet is gone by then, so that an action may raise the next message or leave the screen.
const ACTION_DELAY = 500;

/** Shows the app-wide message, over whatever screen is open. */
export function GeneralMessageModal() {
  const {message, removeMessage} = useGeneralMessage();
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);
  // The text stays in the sheet while the sheet slides away.
  const [shown, setShown] = useState(message);
  if (message && message !== shown) {
    setShown(message);
  }

  useEffect(() => {
    if (message) {
      sheet.current?.present();
    }
  }, [message]);

  const handleSubmit = () => {
    removeMessage();
    // Checkout raises the cart's error through this sheet; it must not come back after it was read.
    dispatch(setCartError(null));
  };

  const runLater = (action: (() => void) | undefined) => {
    if (action) {
      setTimeout(action, ACTION_DELAY);
    }
  };

  if (!shown) {
    return null;
  }
  return (
    <BottomModal
      name={ModalNames.GeneralErrorSheetContent}
      visible={null}
      modalRef={sheet}
      onClose={handleSubmit}
    >
      <GeneralErrorSheet
        sheetRef={sheet}
        type={shown.type}
        message={shown.message ?? ''}
        customButton={shown.customButtonName}
        onClose={() => {
          handleSubmit();
          runLater(shown.customCancelAction);
        }}
        customAction={() => {
          handleSubmit();
          sheet.current?.dismiss();
          runLater(shown.customAction);
        }}
      />
    </BottomModal>
  );
}
