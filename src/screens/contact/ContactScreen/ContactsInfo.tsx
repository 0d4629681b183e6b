import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {Touchable} from '@/components/Touchable/Touchable';
import type {ContactInfo} from '@/models/content';
import {openAddress} from '@/platform/links';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** The call centre's numbers and hours, and where the head office is. */
export function ContactsInfo({contactsInfo}: {contactsInfo: ContactInfo}) {
  const {
    contactPhone,
    contactPhoneSecondary,
    scheduleWorkDays,
    scheduleSaturday,
    scheduleSunday,
    address,
    fax,
  } = contactsInfo;
  const faxLine = !!fax && (
    <Text variant="body">
      <Text style={styles.label}>Fax: </Text>
      {fax}
    </Text>
  );
  return (
    <CardFrame style={styles.card}>
      <Group title="Call center">
        {!!contactPhone && (
          <PhoneNumber number={contactPhone} note="Disponibil in toate retelele (tarif normal)" />
        )}
        {!!contactPhoneSecondary && (
          <PhoneNumber
            number={contactPhoneSecondary}
            note="Apelabil din orice retea, din tara si din strainatate (tarif normal)"
          />
        )}
      </Group>
      {!!scheduleWorkDays && (
        <Group title="Program call center">
          {[scheduleWorkDays, scheduleSaturday, scheduleSunday].map(
            (line, position) =>
              !!line && (
                <Text key={position} variant="body">
                  {line}
                </Text>
              ),
          )}
        </Group>
      )}
      <Group title="Sediu central">
        {!!address && <Text variant="body">{address}</Text>}
        {faxLine}
      </Group>
      {faxLine && <Group title="Vanzari corporate">{faxLine}</Group>}
    </CardFrame>
  );
}

const Group = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={styles.group}>
    <Text variant="heading" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </View>
);

const PhoneNumber = ({number, note}: {number: string; note: string}) => (
  <View>
    <Touchable
      role="link"
      label={`Suna la ${number}`}
      testID="Contact/Call"
      style={styles.number}
      onPress={() => void openAddress(`tel:${number}`)}
    >
      <Text variant="heading" tone="primary">
        {number}
      </Text>
    </Touchable>
    <Text variant="caption" tone="muted">
      {note}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {gap: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  group: {gap: SMALL_SIZE},
  number: {minHeight: 40, justifyContent: 'center', alignSelf: 'flex-start'},
  label: {fontFamily: fonts.mediumBoldFont},
});
