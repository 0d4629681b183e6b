import {screen} from '@testing-library/react-native';
import {ScrollView, StyleSheet, type View} from 'react-native';

import {renderScreen} from '@/testing/renderScreen';

import {WelcomeScreen} from './WelcomeScreen';

// Safari snaps to the last of several pages that begin at the same place, and stays there.
test('the pages stand side by side before they are measured', () => {
  renderScreen(WelcomeScreen);
  const pages: React.ReactElement<React.ComponentProps<typeof View>>[] =
    screen.UNSAFE_getByType(ScrollView).props.children;
  expect(pages.map(({props}) => StyleSheet.flatten(props.style).width)).not.toContain(0);
});
