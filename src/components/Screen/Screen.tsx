import {useNavigation} from '@react-navigation/native';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMHeader, type VMHeaderProps} from '@/components/VMHeader/VMHeader';
import {useTheme} from '@/theme/useTheme';

import {useBackPress} from './useBackPress';
import {useHiddenTabBar} from './useHiddenTabBar';

interface ScreenProps {
  title?: string;
  /** What the ordinary header shows besides its title. */
  headerProps?: Omit<VMHeaderProps, 'navigationRef' | 'title' | 'customBackAction'>;
  /** Takes the place of the ordinary header; null for none. */
  header?: ReactNode;
  /** Asked before the screen closes, by its arrow or by the device's Back: true keeps it open. */
  onBack?: () => boolean;
  hidesTabBar?: boolean;
  /** Cards lie on the page's own colour, plain text on the lighter surface. */
  background?: 'page' | 'surface';
  testID?: string;
  children: ReactNode;
}

/** The frame of every screen. What scrolls in it ends above `useTabBarInset()`. */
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
  const {colors, surfaceColor} = useTheme();
  const navigation = useNavigation();
  useHiddenTabBar(hidesTabBar);
  useBackPress(onBack);

  const goBack = () => {
    if (!onBack?.()) {
      navigation.goBack();
    }
  };

  return (
    <View
      testID={testID}
      style={[styles.screen, {backgroundColor: background === 'page' ? colors.bgColor : surfaceColor}]}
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
