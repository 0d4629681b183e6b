/*
 * Pins a rounded panel to the bottom of the free space and puts either a button or a loader in it.
 * The caller passes the safe-area insets, from which the padding under the content is worked out.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import type {EdgeInsets} from 'react-native-safe-area-context';

import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {VMButton} from '@/components/VMButton/VMButton';
import {DEFAULT_SIZE, isIOS, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

interface VMBottomActionProps {
  title: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  insets: EdgeInsets;
  /**
   * Goes to the button, not to the panel.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Ignored on iOS when the bottom inset is above 0: with an inset of 34 the padding is 34,
   * whatever is passed. Elsewhere it replaces the default of inset plus `SMALL_SIZE`.
   */
  paddingBottom?: number;
}

/** A bottom panel with one full-width button, which `loading` replaces with a loader. */
export function VMBottomAction({
  title,
  onPress,
  disabled = false,
  loading = false,
  insets,
  style,
  paddingBottom = insets.bottom + SMALL_SIZE,
}: VMBottomActionProps) {
  const {roles} = useTheme();

  return (
    <View style={styles.area}>
      <View
        style={[
          styles.panel,
          {
            backgroundColor: roles.surface,
            paddingBottom: isIOS && insets.bottom > 0 ? insets.bottom : paddingBottom,
          },
        ]}
      >
        {loading ? (
          <LottieAnimation width={48} height={48} />
        ) : (
          <VMButton disabled={disabled} onPress={onPress} look="filled" size="medium" buttonStyle={style}>
            {title}
          </VMButton>
        )}
      </View>
    </View>
  );
}

/**
 * `area` takes all the height its parent leaves, which is what pushes the panel down; the parent
 * therefore needs a height of its own.
 */
const styles = StyleSheet.create({
  area: {flex: 1, justifyContent: 'flex-end'},
  panel: {
    alignItems: 'center',
    paddingTop: DEFAULT_SIZE,
    paddingHorizontal: MEDIUM_SIZE,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    shadowColor: '#000',
    shadowOffset: {width: 0, height: 7},
    shadowOpacity: 0.43,
    shadowRadius: 9.51,
    elevation: 15,
  },
});
