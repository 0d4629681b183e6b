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
  /** The content scrolls when it is taller than the sheet may be. */
  scrollable?: boolean;
  /** Positions from the top of the screen's foot, such as "90%"; without them the sheet is as high as its content. */
  snapPoints?: (string | number)[];
  /** The greatest height of a sheet that is as high as its content. */
  maxHeight?: number;
  /** The sheet never comes closer than this to the top of the screen. */
  topInset?: number;
  hasBackdrop?: boolean;
  hasCloseLine?: boolean;
  enablePanDownToClose?: boolean;
  enableHandlePanning?: boolean;
  enableContentPanning?: boolean;
  /** Called once the sheet is gone, whatever closed it. */
  onDismiss?: () => void;
  /** The whole sheet, for example its shadow. */
  style?: StyleProp<ViewStyle>;
  backgroundComponent?: FC<BottomSheetBackgroundProps>;
  backgroundStyle?: StyleProp<Omit<ViewStyle, 'position' | 'top' | 'left' | 'bottom' | 'right'>>;
  closeLineStyle?: StyleProp<ViewStyle>;
  footerComponent?: FC<BottomSheetFooterProps>;
}

const easing = Easing.out(Easing.cubic);

/** Every sheet of the app stands on this one: it stacks, follows the keyboard, and answers Back and Escape. */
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
  const prefersNoMotion = useReducedMotion();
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
      // A sheet whose animation is skipped never reports that it has closed, so it gets one too short to be seen.
      overrideReduceMotion={ReduceMotion.Never}
      animationConfigs={{duration: prefersNoMotion ? 1 : OPEN_ANIMATION_DURATION, easing}}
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
