/*
 * Lays out a form as a scrolling area with a heading and the caller's fields, followed by a button
 * bar that stays outside the scrolling part. Taps that a child handles, such as choosing a star,
 * work while the keyboard is open instead of just closing it.
 */
import type {ReactNode, RefCallback} from 'react';
import {type ScrollView, StyleSheet, View} from 'react-native';

import type {BottomBarProps} from '@/components/VMBottomActionArea/BottomBarProps';
import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/**
 * What isn't taken out by name, including `loading`, is handed on to the button bar.
 */
interface ReviewFormFrameProps extends BottomBarProps {
  title: string;
  /** The form is being sent. */
  loading: boolean;
  /**
   * Receives the scroll view itself, for callers that need to scroll to a field.
   */
  scrollRef?: RefCallback<ScrollView>;
  children: ReactNode;
}

/** A form in a sheet: its fields scroll above the two buttons. */
export const ReviewFormFrame = ({title, scrollRef, children, ...buttons}: ReviewFormFrameProps) => (
  <View style={styles.form}>
    <VMKeyboardScrollView
      enableOnAndroid
      innerRef={scrollRef}
      extraScrollHeight={70}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
    </VMKeyboardScrollView>
    <VMBottomActionAreaWithLoader isFlat {...buttons} />
  </View>
);

const styles = StyleSheet.create({
  form: {flex: 1},
  content: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: MEDIUM_SIZE},
  title: {marginBottom: DEFAULT_SIZE},
});
