import type {BottomSheetModal} from '@gorhom/bottom-sheet';
import {useImperativeHandle, useRef, useState, type Ref} from 'react';

/** The ref of a sheet, which opens and closes it. */
export interface SheetHandle {
  present: () => void;
  dismiss: () => void;
  close: () => void;
}

type Stage = 'closed' | 'opening' | 'open' | 'closing';

/**
 * The bottom-sheet library ignores calls while a sheet is mounting or closing: one that is dismissed immediately after
 * `present()` would stay open. This remembers the last call and applies it when the animation has ended.
 */
export function useSheetPresence(handle: Ref<SheetHandle> | undefined, onDismiss: (() => void) | undefined) {
  const librarySheet = useRef<BottomSheetModal>(null);
  const stage = useRef<Stage>('closed');
  const shouldBeOpen = useRef(false);
  const [isPresented, setIsPresented] = useState(false);

  const present = () => {
    shouldBeOpen.current = true;
    setIsPresented(true);
    if (stage.current === 'closed') {
      stage.current = 'opening';
      librarySheet.current?.present();
    }
  };

  const dismiss = () => {
    shouldBeOpen.current = false;
    if (stage.current === 'open') {
      stage.current = 'closing';
      librarySheet.current?.dismiss();
    }
  };

  /** The sheet mounts when its lazily loaded code has arrived, and is opened then. */
  const handleMount = () => {
    if (stage.current !== 'opening') {
      return;
    }
    if (shouldBeOpen.current) {
      librarySheet.current?.present();
    } else {
      handleDismiss();
    }
  };

  const handleAnimate = (_fromIndex: number, toIndex: number) => {
    if (toIndex < 0) {
      // Closed by a swipe or a tap on the backdrop.
      if (stage.current === 'open') {
        shouldBeOpen.current = false;
      }
      stage.current = 'closing';
      return;
    }
    if (stage.current === 'opening') {
      stage.current = 'open';
      if (!shouldBeOpen.current) {
        dismiss();
      }
    }
  };

  const handleDismiss = () => {
    stage.current = 'closed';
    if (shouldBeOpen.current) {
      // Presented again while it was closing, so `onDismiss` must not be called.
      present();
      return;
    }
    setIsPresented(false);
    onDismiss?.();
  };

  useImperativeHandle(handle, () => ({present, dismiss, close: dismiss}));

  return {librarySheet, isPresented, dismiss, handleMount, handleAnimate, handleDismiss};
}
