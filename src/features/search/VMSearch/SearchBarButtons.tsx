import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Touchable} from '@/components/Touchable/Touchable';
import {Icons} from '@/brands/Icons';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {touchArea} from '@/platform/touchArea';
import {useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {newNotification} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';
import {getTestIdAccessibilityLabel} from '@/utils/testIds';

import {openScanner} from './openScanner';

interface SearchBarButtonProps {
  testID: string;
  onPress: () => void;
  children: ReactNode;
}

function SearchBarButton({testID, onPress, children}: SearchBarButtonProps) {
  return (
    <Touchable
      label={getTestIdAccessibilityLabel(testID)}
      testID={testID}
      // Taller than wide: neighbours stand close.
      {...touchArea({top: SMALL_SIZE, bottom: SMALL_SIZE, left: 7, right: 7})}
      style={styles.button}
      onPress={onPress}
    >
      {children}
    </Touchable>
  );
}

/** The bell, with a dot while there is something new. */
export function NotificationsButton({onPress}: {onPress: () => void}) {
  const {colors, surfaceColor} = useTheme();
  const hasNews = useSelector(newNotification);
  return (
    <SearchBarButton testID="SearchBar/Notifications" onPress={onPress}>
      <VMIconFont name="notification" size={24} color={colors.primaryColor} />
      {hasNews && (
        <View
          testID="SearchBar/NewNotification"
          style={[
            styles.dot,
            {
              backgroundColor: colors.secondaryColor,
              borderColor: surfaceColor,
            },
          ]}
        />
      )}
    </SearchBarButton>
  );
}

/** Opens the code scanner once the camera may be used. */
export function ScannerButton() {
  const {colors} = useTheme();
  const {addMessage} = useGeneralMessage();
  return (
    <SearchBarButton testID="SearchBar/Scanner" onPress={() => openScanner(addMessage)}>
      <Icons.BarcodeScanner fill={colors.primaryColor} />
    </SearchBarButton>
  );
}

const styles = StyleSheet.create({
  button: {marginLeft: DEFAULT_SIZE},
  dot: {position: 'absolute', top: -2, right: -2, width: 10, height: 10, borderRadius: 5, borderWidth: 1},
});
