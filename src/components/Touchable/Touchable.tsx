import {type ComponentPropsWithRef, useState} from 'react';
import {type GestureResponderEvent, Platform, TouchableOpacity} from 'react-native';

import {linkProps} from '@/components/TextLink/linkProps';
import {activeOpacity} from '@/theme/scaling';

/** A second tap within this time was part of a double tap. */
const DOUBLE_TAP = 500; // ms

type SystemProps = Omit<
  ComponentPropsWithRef<typeof TouchableOpacity>,
  'role' | 'accessibilityRole' | 'accessibilityLabel' | 'aria-label'
>;

export interface TouchableProps extends SystemProps {
  role?: 'button' | 'link' | 'tab' | 'radio' | 'checkbox' | 'menuitem';
  /**
   * What a screen reader says: what happens, in Romanian ("Adauga la favorite"). Leave it out where the texts inside
   * say it.
   */
  label?: string;
  /** For a button that switches something on and off, such as a heart. */
  isPressed?: boolean;
  /** Takes a double tap for one tap: for what sends, buys or opens a screen. */
  ignoresDoubleTap?: boolean;
  /** Makes it a link to this address, which a browser can show and open in a new tab. */
  address?: string;
}

function createDoubleTapCheck() {
  let lastTap = -Infinity;
  return () => {
    const now = performance.now();
    const isDouble = now - lastTap < DOUBLE_TAP;
    if (!isDouble) {
      lastTap = now;
    }
    return isDouble;
  };
}

/** Everything that can be pressed and isn't a `VMButton`. */
export function Touchable({
  role = 'button',
  label,
  isPressed,
  ignoresDoubleTap = false,
  address,
  onPress,
  ...touchable
}: TouchableProps) {
  const [isDoubleTap] = useState(createDoubleTapCheck);

  const press = (event: GestureResponderEvent) => {
    if (!ignoresDoubleTap || !isDoubleTap()) {
      onPress?.(event);
    }
  };

  return (
    <TouchableOpacity
      activeOpacity={activeOpacity}
      accessibilityRole={role}
      accessibilityLabel={label}
      onPress={onPress && press}
      {...(isPressed !== undefined && toggleState(isPressed))}
      {...touchable}
      {...(address !== undefined && linkProps(address, press))}
    />
  );
}

/** Phones know no pressed buttons; a selected one is the closest. */
const toggleState = (isPressed: boolean) =>
  Platform.OS === 'web' ? {'aria-pressed': isPressed} : {accessibilityState: {selected: isPressed}};
