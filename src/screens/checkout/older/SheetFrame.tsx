import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface SheetFrameProps {
  title: string;
  canModify: boolean;
  onModify: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** The content of the sheets in which the review step's choices are changed. */
export const SheetFrame = ({title, canModify, onModify, onClose, children}: SheetFrameProps) => (
  <View style={styles.sheet}>
    <Text variant="title" accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <VMKeyboardScrollView
      enableOnAndroid
      bounces={false}
      extraScrollHeight={70}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
      contentContainerStyle={styles.content}
    >
      {children}
    </VMKeyboardScrollView>
    <VMBottomActionArea
      isFlat
      secondaryButton={t('misc:cancel')}
      onPressSecondaryButton={onClose}
      primaryButton={t('basket:checkout:modify')}
      primaryButtonAccessibilityLabel="ChangeChoice/Modify"
      isPrimaryButtonDisabled={!canModify}
      onPressPrimaryButton={onModify}
    />
  </View>
);

const styles = StyleSheet.create({
  sheet: {flex: 1},
  title: {marginHorizontal: MEDIUM_SIZE, marginBottom: DEFAULT_SIZE},
  scroll: {flex: 1},
  content: {gap: DEFAULT_SIZE, paddingTop: 2, paddingBottom: MEDIUM_SIZE},
});
