import type {BottomSheetBackgroundProps} from '@gorhom/bottom-sheet';
import {useEffect, useState, type FC, type ReactNode, type Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

import {useCloseOnBack} from '@/components/Screen/useCloseOnBack';

import {SheetFrame, showInSheetLayer} from './SheetLayer';
import {useLiveContent} from './useLiveContent';
import {useSheetPresence, type SheetHandle} from './useSheetPresence';

export type {SheetHandle} from './useSheetPresence';

export interface SheetProps {
  /** Opens and closes the sheet. */
  ref?: Ref<SheetHandle>;
  name?: string;
  children?: ReactNode;
  /** Makes the content scrollable when it is too high for the sheet. */
  scrollable?: boolean;
  /** Heights such as "90%". Without them the height depends on the content. */
  snapPoints?: (string | number)[];
  /** Minimum distance from the top of the screen. */
  topInset?: number;
  hasBackdrop?: boolean;
  hasCloseLine?: boolean;
  enablePanDownToClose?: boolean;
  enableHandlePanning?: boolean;
  enableContentPanning?: boolean;
  /** Called when the sheet has closed, in whatever way. */
  onDismiss?: () => void;
  style?: StyleProp<ViewStyle>;
  backgroundComponent?: FC<BottomSheetBackgroundProps>;
  backgroundStyle?: StyleProp<Omit<ViewStyle, 'position' | 'top' | 'left' | 'bottom' | 'right'>>;
  closeLineStyle?: StyleProp<ViewStyle>;
  /** Stays at the bottom while the content scrolls. */
  footer?: ReactNode;
}

/**
 * The base of all sheets. Handles stacking, the keyboard, the back button and Escape. Until it is opened for the first
 * time, it renders nothing and its library isn't loaded.
 */
export function Sheet({ref, onDismiss, children, footer, ...frame}: SheetProps) {
  const {librarySheet, isPresented, dismiss, handleMount, handleAnimate, handleDismiss} = useSheetPresence(
    ref,
    onDismiss,
  );
  useCloseOnBack(isPresented, dismiss);

  const [wasPresented, setWasPresented] = useState(false);
  if (isPresented && !wasPresented) {
    setWasPresented(true);
  }

  const liveContent = useLiveContent(children);
  const liveFooter = useLiveContent(footer);
  const sheet = useLiveContent(
    <SheetFrame
      {...frame}
      footer={liveFooter}
      hasFooter={Boolean(footer)}
      librarySheet={librarySheet}
      dismiss={dismiss}
      onMount={handleMount}
      onAnimate={handleAnimate}
      onDismiss={handleDismiss}
    >
      {liveContent}
    </SheetFrame>,
  );
  useEffect(() => (wasPresented ? showInSheetLayer(sheet) : undefined), [wasPresented, sheet]);
  return null;
}
