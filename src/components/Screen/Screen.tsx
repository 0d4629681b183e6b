import {useIsFocused, useNavigation} from '@react-navigation/native';
import {type ReactNode, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMHeader, type VMHeaderProps} from '@/components/VMHeader/VMHeader';
import {useScreenFocus} from '@/platform/screenFocus';
import {useTheme} from '@/theme/useTheme';

import {useBackPress} from './useBackPress';
import {useHiddenTabBar} from './useHiddenTabBar';

interface ScreenProps {
  /** Of the default header. Browsers show it as the page's name too. */
  title?: string;
  /** Further props of the default header. */
  headerProps?: Omit<VMHeaderProps, 'navigationRef' | 'title' | 'customBackAction'>;
  /** Replaces the default header; null for no header. */
  header?: ReactNode;
  /** Called by the header's back button and by the hardware back button. Return true to stay on the screen. */
  onBack?: () => boolean;
  hidesTabBar?: boolean;
  /** "page" for screens with cards, "surface" for plain text. */
  background?: 'page' | 'surface';
  testID?: string;
  children: ReactNode;
}

/** The layout of every screen. Scroll views inside need `useTabBarInset()` as bottom padding. */
export function Screen({
  title,
  headerProps,
  header,
  onBack,
  hidesTabBar = false,
  background = 'page',
  testID,
  children,
}: ScreenProps) {
  const {roles} = useTheme();
  const navigation = useNavigation();
  useHiddenTabBar(hidesTabBar);
  useBackPress(onBack);
  const screen = useRef<View>(null);
  useScreenFocus(screen, useIsFocused(), title ?? '');

  const goBack = () => {
    if (!onBack?.()) {
      navigation.goBack();
    }
  };

  return (
    <View
      ref={screen}
      role="main"
      testID={testID}
      style={[styles.screen, {backgroundColor: background === 'page' ? roles.page : roles.surface}]}
    >
      {header === undefined ? (
        <VMHeader {...headerProps} navigationRef={navigation} title={title} customBackAction={goBack} />
      ) : (
        header
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
