import {type GestureResponderEvent, Platform} from 'react-native';

const isBrowser = Platform.OS === 'web';

/** Makes a text or a touchable a link. In a browser it gets an `href`, so that it can be focused. */
export const linkProps = (address: string, follow: (event: GestureResponderEvent) => void) => ({
  ...(isBrowser && {href: address}),
  accessibilityRole: 'link' as const,
  onPress: (event: GestureResponderEvent) => {
    if (isBrowser) {
      // The browser must not load the address, and a touchable around the link must not react as well.
      event.preventDefault();
      event.stopPropagation();
    }
    follow(event);
  },
});

/**
 * The same for the text that names a card which can be pressed as a whole. On phones a tap on the text goes to the card;
 * a screen reader, which finds no card, opens the link.
 */
export const cardLinkProps = (address: string, follow: () => void) =>
  isBrowser
    ? linkProps(address, follow)
    : {
        accessibilityRole: 'link' as const,
        accessibilityActions: [{name: 'activate'}],
        onAccessibilityAction: follow,
      };
