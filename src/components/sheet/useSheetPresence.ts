import type {BottomSheetModal} from '@gorhom/bottom-sheet';
import {useImperativeHandle, useRef, useState, type Ref} from 'react';

/** What the owner of a sheet holds to open and close it. */
export interface SheetHandle {
  present: () => void;
  dismiss: () => void;
  close: () => void;
}

type Stage = 'closed' | 'opening' | 'open' | 'closing';

/**
 * The bottom-sheet library loses a call that comes while it is still mounting or closing a sheet: one dismissed
 * right after it was presented stays open for good. Here the latest wish counts, whenever it was made.
 */
export function useSheetPresence(handle: Ref<SheetHandle> | undefined, onDismiss: (() => void) | undefined) {
  const librarySheet = useRef<BottomSheetModal>(null);
  const stage = useRef<Stage>('closed');
  const wanted = useRef(false);
  const [isPresented, setIsPresented] = useState(false);

  const present = () => {
    wanted.current = true;
    setIsPresented(true);
    if (stage.current === 'closed') {
      stage.current = 'opening';
      librarySheet.current?.present();
    }
  };

  const dismiss = () => {
    wanted.current = false;
    if (stage.current === 'open') {
      stage.current = 'closing';
      librarySheet.current?.dismiss();
    }
  };

  const handleAnimate = (_fromIndex: number, toIndex: number) => {
    if (toIndex < 0) {
      // A swipe or a tap on the backdrop closes the sheet as well.
      if (stage.current === 'open') {
        wanted.current = false;
      }
      stage.current = 'closing';
      return;
    }
    if (stage.current === 'opening') {
      stage.current = 'open';
      if (!wanted.current) {
        dismiss();
      }
    }
  };

  const handleDismiss = () => {
    stage.current = 'closed';
    if (wanted.current) {
      // It was opened again while it closed: to its owner it never went away.
      present();
      return;
    }
    setIsPresented(false);
    onDismiss?.();
  };

  useImperativeHandle(handle, () => ({present, dismiss, close: dismiss}));

  return {librarySheet, isPresented, dismiss, handleAnimate, handleDismiss};
}
