import {useRef, useState} from 'react';
import {Modal, Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useCloseOnBack} from '@/components/hooks/useCloseOnBack';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {isCompanyAddress} from '@/features/addresses/addressTexts';
import {changeAddress} from '@/features/addresses/savedAddress';
import {showFailure} from '@/features/requests/showFailure';
import {useLock} from '@/features/requests/useLock';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

const WIDTH = 180;

interface AddressMenuProps {
  address: CustomerAddress;
  onChanged: () => void;
}

/** The menu to make an address the default for deliveries or invoices. Company addresses are for invoices only. */
export function AddressMenu({address, onChanged}: AddressMenuProps) {
  const {colors, roles} = useTheme();
  const {width: windowWidth, height: windowHeight} = useWindowDimensions();
  const addMessage = useAddMessage();
  const runAlone = useLock();
  const trigger = useRef<View>(null);
  const [position, setPosition] = useState<{top?: number; bottom?: number; right: number}>();
  const close = () => setPosition(undefined);
  // In browsers a modal doesn't hear the Back button.
  useCloseOnBack(position !== undefined, close);

  /** Below its button, or above it where the screen soon ends. */
  const open = () =>
    trigger.current?.measureInWindow((x, y, width, height) =>
      setPosition({
        ...(y > windowHeight / 2 ? {bottom: windowHeight - y} : {top: y + height}),
        right: windowWidth - x - width,
      }),
    );

  const makeStandard = (use: Pick<CustomerAddress, 'default_billing' | 'default_shipping'>) =>
    runAlone(async () => {
      close();
      try {
        await changeAddress({...address, ...use, same_as_shipping: false});
        onChanged();
        addMessage('Informatii salvate cu success!', 'success');
      } catch (error) {
        showFailure(error);
      }
    });

  const canBeForShipping = !isCompanyAddress(address) && address.default_shipping !== true;
  const canBeForBilling = address.default_billing !== true;
  if (!canBeForShipping && !canBeForBilling) {
    return null;
  }

  return (
    <>
      <View ref={trigger} collapsable={false}>
        <VMIconFont
          name="menu"
          size={23}
          color={position ? colors.primaryColor : '#ADADAD'}
          label="Seteaza ca adresa standard"
          onPress={open}
        />
      </View>
      <Modal transparent visible={position !== undefined} animationType="fade" onRequestClose={close}>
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
              onPress={() => makeStandard({default_shipping: true})}
            >
              {t('myAccount:myAddresses:defaultShipping')}
            </MenuOption>
          )}
          {canBeForBilling && (
            <MenuOption
              testID="MyAddresses/DefaultBilling"
              onPress={() => makeStandard({default_billing: true})}
            >
              {t('myAccount:myAddresses:defaultBilling')}
            </MenuOption>
          )}
        </View>
      </Modal>
    </>
  );
}

const MenuOption = ({children, ...touchable}: {testID: string; onPress: () => void; children: string}) => (
  <Touchable role="menuitem" style={styles.option} {...touchable}>
    <Text variant="body">{children}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  menu: {position: 'absolute', width: WIDTH, borderWidth: 1, elevation: 8, ...leafCorners},
  option: {padding: DEFAULT_SIZE},
});
