import {useEffect, useRef, useState} from 'react';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {GeneralErrorSheet} from '@/components/GeneralErrorSheet/GeneralErrorSheet';
import {useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import type {SheetHandle} from '@/components/sheet/Sheet';
import {ModalNames} from '@/navigation/sheetNames';
import {setCartError} from '@/state/cart/actions';
import {useAppDispatch} from '@/state/storeHooks';

// The sheet has closed by then, so the action can show another message or navigate.
const ACTION_DELAY = 500;

/** The message sheet of the app. */
export function GeneralMessageModal() {
  const {message, removeMessage} = useGeneralMessage();
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);
  // Keeps the text during the closing animation.
  const [shown, setShown] = useState(message);
  if (message && message !== shown) {
    setShown(message);
  }

  useEffect(() => {
    if (message) {
      sheet.current?.present();
    } else {
      sheet.current?.dismiss();
    }
  }, [message]);

  const removeShownMessage = () => {
    removeMessage();
    // Checkout shows the cart's error in this sheet. It must not appear again.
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
      onClose={removeShownMessage}
    >
      <GeneralErrorSheet
        sheetRef={sheet}
        type={shown.type}
        message={shown.message ?? ''}
        customButton={shown.customButtonName}
        onClose={() => {
          removeShownMessage();
          runLater(shown.customCancelAction);
        }}
        customAction={() => {
          removeShownMessage();
          runLater(shown.customAction);
        }}
      />
    </BottomModal>
  );
}
