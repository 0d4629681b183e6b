import type {ReactNode} from 'react';
import {Platform, type StyleProp, type TextStyle} from 'react-native';

import {Text} from '@/theme/Text';

const isBrowser = Platform.OS === 'web';

interface TextLinkProps {
  /** Where it leads, for links that have an address. */
  address?: string;
  onPress: () => void;
  testID?: string;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** A link inside a text. In a browser it is a real one, which the keyboard can follow. */
export function TextLink({address = '#', onPress, testID, style, children}: TextLinkProps) {
  const browserProps = isBrowser ? {href: address} : undefined;
  return (
    <Text
      {...browserProps}
      accessibilityRole="link"
      testID={testID}
      onPress={event => {
        if (isBrowser) {
          // Neither the browser nor a text around the link that can be pressed itself takes part.
          event.preventDefault();
          event.stopPropagation();
        }
        onPress();
      }}
      style={style}
    >
      {children}
    </Text>
  );
}
