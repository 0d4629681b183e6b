import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {CardFrame} from '@/components/Card/CardFrame';
import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {Touchable} from '@/components/Touchable/Touchable';
import type {CustomerDeviceLogin} from '@/models/customer';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {deviceName, devicePlace, lastLogin} from './deviceTexts';

interface DeviceCardProps {
  login: CustomerDeviceLogin;
  /** Undefined for the device that runs this app. */
  onSignOut?: () => void;
  /** Any device is being signed out. */
  isLocked?: boolean;
  /** This card's device is being signed out. */
  isSigningOut?: boolean;
}

export function DeviceCard({login, onSignOut, isLocked = false, isSigningOut = false}: DeviceCardProps) {
  const {roles} = useTheme();
  const Symbol = login.client_type === 'app' ? Icons.Cellphone : Icons.Notebook;
  const name = deviceName(login);
  const place = devicePlace(login);

  return (
    <CardFrame style={styles.card}>
      <Symbol width={32} height={32} fill={roles.text} />
      <View style={styles.texts}>
        <Text variant="heading">{name}</Text>
        {onSignOut && !!place && <Text variant="body">{place}</Text>}
        <Detail label="Adresa IP: " value={login.ip} />
        {onSignOut ? (
          <>
            <Detail label="Ultima autentificare: " value={lastLogin(login)} />
            <Touchable
              label={`Deconectare ${name}`}
              testID="Devices/SignOut"
              disabled={isLocked}
              onPress={onSignOut}
              style={styles.link}
            >
              <Text variant="label" tone="primary" style={styles.linkText}>
                Deconectare
              </Text>
            </Touchable>
          </>
        ) : (
          <Text variant="label" tone="success">
            Activ acum
          </Text>
        )}
      </View>
      {isSigningOut && <SpinnerLayer label="Se deconecteaza" />}
    </CardFrame>
  );
}

const Detail = ({label, value}: {label: string; value: string}) => (
  <Text variant="body" tone="muted">
    {label}
    <Text tone="normal">{value}</Text>
  </Text>
);

const styles = StyleSheet.create({
  card: {flexDirection: 'row', gap: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  texts: {flex: 1, gap: 4},
  link: {alignSelf: 'flex-start', minHeight: 32, justifyContent: 'center'},
  linkText: {textDecorationLine: 'underline'},
});
