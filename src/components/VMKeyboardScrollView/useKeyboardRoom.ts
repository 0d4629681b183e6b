/*
 * Works out how much of a scroll view the keyboard covers and scrolls so that the focused field
 * stays visible. Showing the keyboard stores its top edge, measures the scroll view and then
 * reveals the field; hiding it undoes the room. The caller has to add roomBelow to its content and
 * pass scroll offsets to followScroll, because the scroll target is computed from the last offset
 * reported.
 */
import {type RefObject, useEffect, useEffectEvent, useRef, useState} from 'react';
import {Keyboard, type ScrollView} from 'react-native';

import {TextInput} from '@/theme/TextInput';

interface KeyboardRoomOptions {
  scrollView: RefObject<ScrollView | null>;
  isEnabled: boolean;
  /**
   * The gap to keep between the bottom of the field and the keyboard.
   */
  roomAboveKeyboard: number;
  resetPosition: {x: number; y: number} | null | undefined;
}

interface Frame {
  top: number;
  bottom: number;
}

type Measurable = {
  measureInWindow: (report: (x: number, y: number, width: number, height: number) => void) => void;
};

/**
 * Turns the measuring callback into a promise. Without a view it resolves to null, so that callers
 * don't wait forever.
 */
const measure = (view: Measurable | null) =>
  new Promise<Frame | null>(resolve => {
    if (!view) {
      resolve(null);
      return;
    }
    view.measureInWindow((_x, y, _width, height) => resolve({top: y, bottom: y + height}));
  });

/** Adds the room that the keyboard covers to the end of the content and scrolls the focused field into view. */
export function useKeyboardRoom({
  scrollView,
  isEnabled,
  roomAboveKeyboard,
  resetPosition,
}: KeyboardRoomOptions) {
  const [roomBelow, setRoomBelow] = useState(0);
  // The top edge in window coordinates, or null while the keyboard is hidden. It is a ref because
  // a change needs no render.
  const keyboardTop = useRef<number | null>(null);
  const position = useRef(0);

  const revealField = async () => {
    if (keyboardTop.current === null) {
      return;
    }
    const field = await measure(TextInput.State.currentlyFocusedInput() as Measurable | null);
    // With a field bottom of 700, a gap of 20 and a keyboard top of 500, 220 is covered. From
    // offset 100 the view then scrolls to 320.
    const covered = field && keyboardTop.current && field.bottom + roomAboveKeyboard - keyboardTop.current;
    if (covered && covered > 0) {
      scrollView.current?.scrollTo({y: position.current + covered, animated: true});
    }
  };

  // An effect event sees the current props, so the listeners needn't be registered again when
  // these change.
  const handleShow = useEffectEvent(async (top: number) => {
    // Set before the wait, since revealField returns early while it is null.
    keyboardTop.current = top;
    const frame = await measure(scrollView.current as unknown as Measurable | null);
    // Where the system makes the window smaller, nothing is covered.
    setRoomBelow(frame ? Math.max(0, frame.bottom - top) : 0);
    // Waits a frame, so that the added room can be laid out first. Otherwise the old end of the
    // content could stop the scroll short.
    requestAnimationFrame(revealField);
  });

  const handleHide = useEffectEvent(() => {
    keyboardTop.current = null;
    setRoomBelow(0);
    if (resetPosition) {
      scrollView.current?.scrollTo({...resetPosition, animated: true});
    }
  });

  useEffect(() => {
    if (!isEnabled) {
      return;
    }
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', event => handleShow(event.endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => handleHide()),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, [isEnabled]);

  return {
    roomBelow,
    revealField,
    followScroll: (y: number) => {
      position.current = y;
    },
  };
}
