import type {ReactNode} from 'react';
import {StatusBar, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Icons} from '@/brands/Icons';
import {AppModal} from '@/components/AppModal/AppModal';
import {VMButton} from '@/components/VMButton/VMButton';
import {fonts} from '@/theme/fonts';
import {themeStyles} from '@/theme/palettes';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

type FullScreenNoticeProps = {
  title: string;
  children?: ReactNode;
  button: string;
  disabled: boolean;
  disabledColor: string;
  onPress: () => void;
  onLayout?: () => void;
};

/** Covers the whole app with a message and a button. The system's Back doesn't close it. */
export function FullScreenNotice({
  title,
  children,
  button,
  disabled,
  disabledColor,
  onPress,
  onLayout,
}: FullScreenNoticeProps) {
  const {colors, isDark, isKelda, roles} = useTheme();
  const insets = useSafeAreaInsets();

  const buttonColor = disabled ? disabledColor : colors.secondaryColor;
  return (
    <AppModal visible animationType="none" statusBarTranslucent onRequestClose={() => undefined}>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <View
        // Gets the focus when the notice opens, so that screen readers start here.
        tabIndex={-1}
        onLayout={onLayout}
        style={[
          styles.screen,
          {
            paddingTop: insets.top,
            paddingBottom: Math.max(insets.bottom, MEDIUM_SIZE),
            backgroundColor: roles.sheet,
          },
        ]}
      >
        <View style={styles.content}>
          <Icons.DeleteAccount width={220} />
          <Text accessibilityRole="header" style={[styles.title, {color: roles.text}]}>
            {title}
          </Text>
          {children}
        </View>
        <VMButton
          disabled={disabled}
          buttonStyle={[styles.button, {backgroundColor: buttonColor, borderColor: buttonColor}]}
          disabledStyle={{backgroundColor: buttonColor, borderColor: buttonColor}}
          buttonTextStyle={[sharedStyles.buttonText, isKelda && !disabled && {color: themeStyles.white}]}
          onPress={onPress}
        >
          {button}
        </VMButton>
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, outlineStyle: 'solid', outlineWidth: 0, paddingHorizontal: MEDIUM_SIZE},
  content: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  title: {
    fontFamily: fonts.boldFont,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    marginTop: MEDIUM_SIZE,
  },
  button: {height: 48, paddingVertical: 0},
});
