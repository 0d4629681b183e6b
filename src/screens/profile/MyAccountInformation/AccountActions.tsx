import {useState} from 'react';
import {Keyboard, StyleSheet} from 'react-native';

import {VMMenuItems} from '@/features/menus/VMMenuItems/VMMenuItems';
import {t} from '@/i18n';

import {AccountDeletion} from './AccountDeletion';
import {PasswordChange} from './PasswordChange';

const sheets = {
  password: t('myAccount:information:changePassword:title'),
  deletion: 'Sterge contul',
} as const;

const rows = [
  {
    children: (['password', 'deletion'] as const).map(sheet => ({
      sheet,
      description: sheets[sheet],
      hasArrow: true,
    })),
  },
];

/** Buttons to change the password and to delete the account. */
export function AccountActions() {
  const [open, setOpen] = useState<keyof typeof sheets>();
  const close = () => setOpen(undefined);
  return (
    <>
      <VMMenuItems
        containerStyle={styles.rows}
        onPress={({sheet}) => {
          Keyboard.dismiss();
          setOpen(sheet);
        }}
      >
        {rows}
      </VMMenuItems>
      <PasswordChange isOpen={open === 'password'} onClose={close} />
      <AccountDeletion isOpen={open === 'deletion'} onClose={close} />
    </>
  );
}

const styles = StyleSheet.create({rows: {width: '100%'}});
