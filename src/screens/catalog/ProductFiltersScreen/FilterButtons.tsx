/*
 * Lays the cancel and apply buttons side by side in a bar at the bottom. The bar holds no state:
 * the caller gives the texts and handlers, and the theme decides colour and corners.
 */
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ActionButtons} from '@/components/VMBottomActionArea/ActionButtons';
import {roomBelowButtons} from '@/components/VMBottomActionArea/roomBelowButtons';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

interface FilterButtonsProps {
  cancelButtonText: string;
  applyButtonText: string;
  handleAbort: () => void;
  handleApply: () => void;
}

/** The two ways back to the listing, along the bottom edge. */
export function FilterButtons({
  cancelButtonText,
  applyButtonText,
  handleAbort,
  handleApply,
}: FilterButtonsProps) {
  const {isKelda, surfaceColor} = useTheme();
  // False for other themes, which a React Native style array skips.
  const corners = isKelda && styles.keldaCorners;
  const insets = useSafeAreaInsets();
  // The bottom padding is the room that the device's insets ask for, but at least `DEFAULT_SIZE`,
  // so the buttons keep a distance from the edge on screens without an inset.
  return (
    <View
      style={[
        sharedStyles.bottomContainer,
        {
          backgroundColor: surfaceColor,
          paddingBottom: Math.max(roomBelowButtons(insets, false), DEFAULT_SIZE),
        },
      ]}
    >
      <ActionButtons
        sharedWidth="40%"
        secondary={{label: cancelButtonText, onPress: handleAbort, style: [styles.outlined, corners]}}
        primary={{
          label: applyButtonText,
          onPress: handleApply,
          style: corners,
          accessibilityLabel: 'Filters/Apply',
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  outlined: {backgroundColor: 'transparent'},
  keldaCorners: {borderRadius: 4},
});
