import {useRef, useState} from 'react';
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';

import {AppModal} from '@/components/AppModal/AppModal';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {addressesKey, changeAddress, findsChangedAddress} from '@/features/addresses/addressRequests';
import {isCompanyAddress} from '@/features/addresses/addressTexts';
import {useChange} from '@/features/requests/useChange';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

const WIDTH = 180;

/** The menu to make an address the default for deliveries or invoices. Company addresses are for invoices only. */
export function AddressMenu({address}: {address: CustomerAddress}) {
  const {colors, roles} = useTheme();
  const {width: windowWidth, height: windowHeight} = useWindowDimensions();
  const addMessage = useAddMessage();
  const trigger = useRef<View>(null);
  const [position, setPosition] = useState<{top?: number; bottom?: number; right: number}>();
  const close = () => setPosition(undefined);

  /** Below its button, or above it where the screen soon ends. */
  const open = () =>
    trigger.current?.measureInWindow((x, y, width, height) =>
      setPosition({
        ...(y > windowHeight / 2 ? {bottom: windowHeight - y} : {top: y + height}),
        right: windowWidth - x - width,
      }),
    );

  const {send, isBusy} = useChange(changeAddress, {
    refreshes: [addressesKey],
    ...findsChangedAddress(address),
    onDone: () => addMessage('Informatii salvate cu success!', 'success'),
  });
  const makeStandard = (use: Pick<CustomerAddress, 'default_billing' | 'default_shipping'>) => {
    close();
    void send({...address, ...use, same_as_shipping: false});
  };

  const canBeForShipping = !isCompanyAddress(address) && address.default_shipping !== true;
  const canBeForBilling = address.default_billing !== true;
  if (!canBeForShipping && !canBeForBilling) {
    return null;
  }

  return (
    <>
      <View ref={trigger} collapsable={false} style={styles.trigger}>
        <VMIconFont
          name="menu"
          size={23}
          color={position ? colors.primaryColor : '#ADADAD'}
          label="Seteaza ca adresa standard"
          onPress={open}
        />
      </View>
      <AppModal
        transparent
        aria-label="Optiuni"
        visible={position !== undefined}
        animationType="fade"
        onRequestClose={close}
      >
        <Pressable accessibilityLabel="Inchide" onPress={close} style={StyleSheet.absoluteFill} />
        <View
          accessibilityRole="menu"
          testID="MyAddresses/Menu"
          style={[
            styles.menu,
            sharedStyles.cardShadow,
            {backgroundColor: roles.surface, borderColor: roles.divider},
            position,
          ]}
        >
          {canBeForShipping && (
            <MenuOption
              testID="MyAddresses/DefaultShipping"
              disabled={isBusy}
              onPress={() => makeStandard({default_shipping: true})}
            >
              {t('myAccount:myAddresses:defaultShipping')}
            </MenuOption>
          )}
          {canBeForBilling && (
            <MenuOption
              testID="MyAddresses/DefaultBilling"
              disabled={isBusy}
              onPress={() => makeStandard({default_billing: true})}
            >
              {t('myAccount:myAddresses:defaultBilling')}
            </MenuOption>
          )}
        </View>
      </AppModal>
    </>
  );
}

interface MenuOptionProps {
  testID: string;
  disabled: boolean;
  onPress: () => void;
  children: string;
}

function MenuOption({children, ...touchable}: MenuOptionProps) {
  const {colors} = useTheme();
  return (
    <Touchable role="menuitem" style={styles.option} {...touchable}>
      <Text variant="body" style={touchable.disabled && {color: colors.mediumGray}}>
        {children}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // As high as the icon, because the menu opens at its edge, and not as the address beside it.
  trigger: {alignSelf: 'flex-start'},
  menu: {position: 'absolute', width: WIDTH, borderWidth: 1, elevation: 8, ...leafCorners},
  option: {padding: DEFAULT_SIZE},
});
