import {type GestureResponderEvent, Platform} from 'react-native';

const isBrowser = Platform.OS === 'web';

/** Makes a text or a touchable a link. In a browser it gets an address, or the keyboard couldn't follow it. */
export const linkProps = (address: string, follow: (event: GestureResponderEvent) => void) => ({
  ...(isBrowser && {href: address}),
  accessibilityRole: 'link' as const,
  onPress: (event: GestureResponderEvent) => {
    if (isBrowser) {
      // Neither the browser nor what lies around the link and can be pressed itself takes part.
      event.preventDefault();
      event.stopPropagation();
    }
    follow(event);
  },
});
