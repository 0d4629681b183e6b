/*
 * Stacks an icon, a message and a retry button in a centred column. It keeps no state: loading
 * again and taking this view away are both up to the caller.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Icons} from '@/brands/Icons';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface LoadFailureProps {
  /**
   * Only undefined falls back to the translated default; an empty string leaves the message blank.
   */
  message?: string;
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shown instead of content that failed to load, with a retry button. */
export function LoadFailure({
  message = t('myAccount:returnProducts:errorMessage'),
  onRetry,
  style,
}: LoadFailureProps) {
  return (
    <View style={[styles.column, style]}>
      <Icons.ErrorIcon />
      <Text variant="lead" style={styles.message}>
        {message}
      </Text>
      <VMButton width={186} look="filled" accessabilityLabel="LoadFailure/Retry" onPress={onRetry}>
        {t('misc:retry')}
      </VMButton>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: MEDIUM_SIZE, padding: 40},
  message: {textAlign: 'center'},
});
