import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ActionButtons} from '@/components/VMBottomActionArea/ActionButtons';
import {bottomBarInset} from '@/components/VMBottomActionArea/bottomBarInset';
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
  const {roles} = useTheme();
  const insets = useSafeAreaInsets();
  return (
    <View
      style={[
        sharedStyles.bottomContainer,
        {
          backgroundColor: roles.surface,
          paddingBottom: Math.max(bottomBarInset(insets, false), DEFAULT_SIZE),
        },
      ]}
    >
      <ActionButtons
        sharedWidth="40%"
        secondary={{label: cancelButtonText, onPress: handleAbort}}
        primary={{
          label: applyButtonText,
          onPress: handleApply,
          accessibilityLabel: 'Filters/Apply',
        }}
      />
    </View>
  );
}
