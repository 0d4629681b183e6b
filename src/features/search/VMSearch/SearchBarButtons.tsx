/*
 * Provides the icon buttons beside the search field. Both are built on one private button that
 * sets the spacing and touch area. The bell leaves its press to the parent, while the scanner
 * button handles its own through `openScanner`.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {touchArea} from '@/platform/touchArea';
import {newNotification} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {openScanner} from './openScanner';

interface SearchBarButtonProps {
  label: string;
  testID: string;
  onPress: () => void;
  children: ReactNode;
}

/**
 * `touchArea` enlarges the pressable region beyond the icon; the left margin in `styles.button`
 * separates it from its neighbour. Change the two together, or adjacent regions may overlap.
 */
function SearchBarButton({label, testID, onPress, children}: SearchBarButtonProps) {
  return (
    <Touchable
      label={label}
      testID={testID}
      // Narrow, because the buttons are close to each other.
      {...touchArea({top: SMALL_SIZE, bottom: SMALL_SIZE, left: 7, right: 7})}
      style={styles.button}
      onPress={onPress}
    >
      {children}
    </Touchable>
  );
}

/** The bell, with a dot for new notifications. */
export function NotificationsButton({onPress}: {onPress: () => void}) {
  const {colors, roles} = useTheme();
  // Read from the store, so the dot and the label follow it without the parent passing anything.
  const hasNews = useSelector(newNotification);
  return (
    <SearchBarButton
      label={hasNews ? 'Notificari noi' : 'Notificari'}
      testID="SearchBar/Notifications"
      onPress={onPress}
    >
      <VMIconFont name="notification" size={24} color={colors.primaryColor} />
      {hasNews && (
        <View
          testID="SearchBar/NewNotification"
          style={[
            styles.dot,
            {
              backgroundColor: colors.secondaryColor,
              borderColor: roles.surface,
            },
          ]}
        />
      )}
    </SearchBarButton>
  );
}

/** Asks for the camera permission and opens the code scanner. */
export function ScannerButton() {
  const {colors} = useTheme();
  // `openScanner` isn't a hook and can't get this function itself. It needs it to tell the user
  // that the camera permission was refused.
  const {addMessage} = useGeneralMessage();
  return (
    <SearchBarButton
      label="Scaneaza un cod"
      testID="SearchBar/Scanner"
      onPress={() => openScanner(addMessage)}
    >
      <Icons.BarcodeScanner fill={colors.primaryColor} />
    </SearchBarButton>
  );
}

/**
 * The dot is positioned against the button and sticks out by 2 at its corner. Its border has the
 * surface colour, which sets it off from the bell.
 */
const styles = StyleSheet.create({
  button: {marginLeft: DEFAULT_SIZE},
  dot: {position: 'absolute', top: -2, right: -2, width: 10, height: 10, borderRadius: 5, borderWidth: 1},
});
