import {type ComponentPropsWithRef, use, useState} from 'react';
import {type GestureResponderEvent, Platform, TouchableOpacity} from 'react-native';

import {linkProps} from '@/components/TextLink/linkProps';
import {activeOpacity} from '@/theme/scaling';

import {Subject} from './Subject';

const DOUBLE_TAP_WINDOW = 500; // ms

type SystemProps = Omit<
  ComponentPropsWithRef<typeof TouchableOpacity>,
  'role' | 'accessibilityRole' | 'accessibilityLabel' | 'aria-label'
>;

interface TouchableProps extends SystemProps {
  role?: 'button' | 'link' | 'tab' | 'radio' | 'checkbox' | 'menuitem';
  /** What a screen reader says: the action, in Romanian ("Adauga la favorite"). Not needed when there is a text inside. */
  label?: string;
  /** For toggle buttons, such as a heart. */
  isPressed?: boolean;
  /** Counts a double tap as one tap: for buttons that send, buy or open a screen. */
  ignoresDoubleTap?: boolean;
  /** Makes it a link to this address, which a browser can show and open in a new tab. */
  address?: string;
  /** Draws the browser's focus ring over the content, where a parent would clip it: for full-width pictures. */
  hasInnerFocusRing?: boolean;
}

function createDoubleTapCheck() {
  let lastTap = -Infinity;
  return () => {
    const now = performance.now();
    const isDouble = now - lastTap < DOUBLE_TAP_WINDOW;
    if (!isDouble) {
      lastTap = now;
    }
    return isDouble;
  };
}

/** For everything that can be pressed and isn't a `VMButton`. */
export function Touchable({
  role = 'button',
  label,
  isPressed,
  ignoresDoubleTap = false,
  address,
  hasInnerFocusRing = false,
  onPress,
  ...touchable
}: TouchableProps) {
  const [isDoubleTap] = useState(createDoubleTapCheck);
  const subject = use(Subject);

  const press = (event: GestureResponderEvent) => {
    if (!ignoresDoubleTap || !isDoubleTap()) {
      onPress?.(event);
    }
  };

  return (
    <TouchableOpacity
      activeOpacity={activeOpacity}
      accessibilityRole={role}
      accessibilityLabel={label && subject ? `${label}, ${subject}` : label}
      onPress={onPress && press}
      {...(isPressed !== undefined && toggleState(isPressed))}
      {...(hasInnerFocusRing && {dataSet: {focusRing: 'inside'}})}
      {...touchable}
      {...(address !== undefined && linkProps(address, press))}
    />
  );
}

/** React Native has no `aria-pressed`; "selected" comes closest. */
const toggleState = (isPressed: boolean) =>
  Platform.OS === 'web' ? {'aria-pressed': isPressed} : {accessibilityState: {selected: isPressed}};
