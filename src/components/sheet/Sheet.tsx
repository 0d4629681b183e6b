import {
  BottomSheetModal,
  BottomSheetScrollView,
  BottomSheetView,
  type BottomSheetBackgroundProps,
  type BottomSheetFooterProps,
} from '@gorhom/bottom-sheet';
import {useState, type FC, type ReactNode, type Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {Easing, ReduceMotion, useReducedMotion} from 'react-native-reanimated';

import {OPEN_ANIMATION_DURATION} from '@/constants/constants';

import {SheetBackdrop} from './SheetBackdrop';
import {SheetCloseLine} from './SheetCloseLine';
import {SheetContent} from './SheetContent';
import {useLiveContent} from './useLiveContent';
import {useSheetBackPress} from './useSheetBackPress';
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
  /** Maximum height when there are no snap points. */
  maxHeight?: number;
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
  footerComponent?: FC<BottomSheetFooterProps>;
}

const easing = Easing.out(Easing.cubic);

/** The base of all sheets. Handles stacking, the keyboard, the back button and Escape. */
export function Sheet({
  ref,
  name,
  children,
  scrollable = false,
  snapPoints,
  maxHeight,
  topInset = 0,
  hasBackdrop = true,
  hasCloseLine = true,
  enablePanDownToClose = true,
  enableHandlePanning = true,
  enableContentPanning = true,
  onDismiss,
  style,
  backgroundComponent,
  backgroundStyle,
  closeLineStyle,
  footerComponent,
}: SheetProps) {
  const {librarySheet, isPresented, dismiss, handleAnimate, handleDismiss} = useSheetPresence(ref, onDismiss);
  const [isOpen, setIsOpen] = useState(false);
  const prefersReducedMotion = useReducedMotion();
  useSheetBackPress(isPresented, dismiss);
  const liveContent = useLiveContent(children);

  const content = (
    <SheetContent isModal={hasBackdrop} fillsSheet={Boolean(snapPoints) && !scrollable} onEscape={dismiss}>
      {liveContent}
    </SheetContent>
  );

  return (
    <BottomSheetModal
      ref={librarySheet}
      name={name}
      stackBehavior="push"
      enableDynamicSizing={!snapPoints}
      snapPoints={snapPoints}
      maxDynamicContentSize={maxHeight}
      topInset={topInset}
      // With reduced motion the library would never call `onDismiss`. A 1 ms animation avoids that.
      overrideReduceMotion={ReduceMotion.Never}
      animationConfigs={{duration: prefersReducedMotion ? 1 : OPEN_ANIMATION_DURATION, easing}}
      enableOverDrag={false}
      enablePanDownToClose={enablePanDownToClose}
      enableHandlePanningGesture={isOpen && enableHandlePanning}
      enableContentPanningGesture={isOpen && enableContentPanning}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      enableBlurKeyboardOnGesture
      accessible={false}
      style={style}
      backdropComponent={hasBackdrop ? SheetBackdrop : undefined}
      backgroundComponent={backgroundComponent}
      backgroundStyle={backgroundStyle}
      handleComponent={hasCloseLine ? SheetCloseLine : null}
      handleStyle={closeLineStyle}
      footerComponent={footerComponent}
      onAnimate={handleAnimate}
      onChange={index => setIsOpen(index >= 0)}
      onDismiss={handleDismiss}
    >
      {scrollable ? (
        <BottomSheetScrollView>{content}</BottomSheetScrollView>
      ) : snapPoints ? (
        content
      ) : (
        <BottomSheetView>{content}</BottomSheetView>
      )}
    </BottomSheetModal>
  );
}
