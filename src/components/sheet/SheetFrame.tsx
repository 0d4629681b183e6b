/*
 * Configures the library's modal sheet and chooses how its content is laid out. On mount it
 * reports to its owner, which can then open the sheet through `librarySheet`; the library's
 * animation and dismissal events go back to the owner through `onAnimate` and `onDismiss`. Only
 * whether the sheet is open for gestures is kept here. Height comes either from `snapPoints` or,
 * without them, from the measured content.
 */
import {
  BottomSheetFooter,
  BottomSheetModal,
  BottomSheetScrollView,
  BottomSheetView,
  type BottomSheetFooterProps,
} from '@gorhom/bottom-sheet';
import {type ReactNode, type RefObject, useEffect, useEffectEvent, useState} from 'react';
import {Easing, ReduceMotion, useReducedMotion} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {OPEN_ANIMATION_DURATION} from '@/constants/constants';

import type {SheetProps} from './Sheet';
import {SheetBackdrop} from './SheetBackdrop';
import {SheetBackground} from './SheetBackground';
import {SheetCloseLine} from './SheetCloseLine';
import {SheetContent} from './SheetContent';

export interface SheetFrameProps extends Omit<SheetProps, 'ref' | 'onDismiss'> {
  /**
   * Read on every render, whereas only the first `footer` is kept, so this is what shows or
   * removes the footer later.
   */
  hasFooter: boolean;
  librarySheet: RefObject<BottomSheetModal | null>;
  dismiss: () => void;
  onMount: () => void;
  onAnimate: (fromIndex: number, toIndex: number) => void;
  onDismiss: () => void;
}

/**
 * Starts fast and slows down: halfway through the time, the sheet has covered 1 - 0.5³ = 87.5% of
 * its way.
 */
const easing = Easing.out(Easing.cubic);

/** The library's sheet with our backdrop, handle and content. */
export function SheetFrame({
  name,
  children,
  scrollable = false,
  snapPoints,
  topInset = 0,
  hasBackdrop = true,
  hasCloseLine = true,
  enablePanDownToClose = true,
  enableHandlePanning = true,
  enableContentPanning = true,
  style,
  backgroundComponent = SheetBackground,
  backgroundStyle,
  closeLineStyle,
  footer,
  hasFooter,
  librarySheet,
  dismiss,
  onMount,
  onAnimate,
  onDismiss,
}: SheetFrameProps) {
  // Turns true once `onChange` reports index 0 or higher, and false again at -1. Both panning
  // gestures stay off until then, whatever the props allow, so a drag can't interfere with the
  // opening.
  const [isOpen, setIsOpen] = useState(false);
  const prefersReducedMotion = useReducedMotion();
  // Created once: a new component type would remount the footer, and its fields would lose the focus.
  const [Footer] = useState(() => createFooter(footer));

  // The effect event calls the `onMount` of the latest render although the effect runs only on
  // mount. Effects run after refs are attached, so the owner finds `librarySheet` filled when it
  // is told.
  const reportMount = useEffectEvent(onMount);
  useEffect(() => reportMount(), []);

  // Only a sheet with snap points has a height to fill. Inside a scroll view the content must be
  // free to grow beyond it, and without snap points the content itself determines the height. A
  // sheet without a backdrop isn't modal, so the focus may leave it.
  const content = (
    <SheetContent isModal={hasBackdrop} fillsSheet={Boolean(snapPoints) && !scrollable} onEscape={dismiss}>
      {children}
    </SheetContent>
  );

  return (
    <BottomSheetModal
      ref={librarySheet}
      name={name}
      stackBehavior="push"
      enableDynamicSizing={!snapPoints}
      snapPoints={snapPoints}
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
      accessibilityRole={null}
      accessibilityLabel={null}
      style={style}
      backdropComponent={hasBackdrop ? SheetBackdrop : undefined}
      backgroundComponent={backgroundComponent}
      backgroundStyle={backgroundStyle}
      handleComponent={hasCloseLine ? SheetCloseLine : null}
      handleStyle={closeLineStyle}
      footerComponent={hasFooter ? Footer : undefined}
      onAnimate={onAnimate}
      onChange={index => setIsOpen(index >= 0)}
      onDismiss={onDismiss}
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

/**
 * The content is captured when the component is created, so a later `footer` prop has no effect
 * here. The element passed in has to update itself, as the one from `useLiveContent` does.
 */
const createFooter = (content: ReactNode) =>
  function Footer(props: BottomSheetFooterProps) {
    const {bottom} = useSafeAreaInsets();
    return (
      <BottomSheetFooter {...props} bottomInset={bottom}>
        {content}
      </BottomSheetFooter>
    );
  };
