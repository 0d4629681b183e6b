import type {ReactNode} from 'react';
import type {StyleProp, TextStyle} from 'react-native';

import {Text} from '@/theme/Text';

import {linkProps} from './linkProps';

interface TextLinkProps {
  /** The link's `href` in a browser. */
  address?: string;
  onPress: () => void;
  testID?: string;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** A link inside a text. */
export function TextLink({address = '#', onPress, testID, style, children}: TextLinkProps) {
  return (
    <Text {...linkProps(address, onPress)} testID={testID} style={style}>
      {children}
    </Text>
  );
}
