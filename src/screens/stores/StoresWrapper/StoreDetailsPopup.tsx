/*
 * Shows one store's name, distance, hours and contacts, with buttons to call it and to get
 * directions. Everything comes from the store passed in, apart from the distance, which also needs
 * the shopper's position, and the status, which needs the current time. Parts without data are
 * left out: the distance without a position, the call button without a phone number, the schedule
 * and the status without hours.
 */
import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {Touchable} from '@/components/Touchable/Touchable';
import {ScheduleLines} from '@/features/stores/ScheduleLines';
import {distanceToStore} from '@/features/stores/storePosition';
import {t} from '@/i18n';
import type {Store} from '@/models/stores';
import type {Coordinates} from '@/platform/geolocation/types';
import {openAddress} from '@/platform/links';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {hoursOn, isOpenAt} from './storeHours';
import {useMapsRedirect} from './useMapsRedirect';

interface StoreDetailsPopupProps {
  store: Store;
  /** The shopper's position, if known. */
  userLocation?: Coordinates;
}

/** A store of the map: whether it is open, its hours and its contacts. */
export function StoreDetailsPopup({store, userLocation}: StoreDetailsPopupProps) {
  const {colors, roles} = useTheme();
  // A store without a schedule gets an empty list, so the length test and the status below need no
  // check of their own. The default covers undefined, not null.
  const {name, address, phone, schedule = [], first_name, last_name} = store;
  // Undefined when the position is unknown. The view compares with undefined rather than testing
  // for truth, so a distance of 0 is still shown.
  const distance = userLocation && distanceToStore(store, userLocation, 1);
  const showOnMap = useMapsRedirect(store);

  // The phone number is treated differently in its two places. For the call link the white space
  // is removed, so 0722 123 456 becomes tel:0722123456; in the contact part dots are replaced by
  // spaces, so 0722.123.456 reads 0722 123 456.
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.content}>
      <View style={styles.header}>
        <View style={styles.name}>
          <Text variant="heading" accessibilityRole="header">
            {name}
          </Text>
          {distance !== undefined && <Text variant="label" tone="primary">{`• ${distance} km`}</Text>}
        </View>
        {phone !== '' && (
          <IconButton
            label={`Suna la magazinul ${name}`}
            testID="Stores/Call"
            onPress={() => void openAddress(`tel:${phone.replace(/\s/g, '')}`)}
          >
            <Icons.StorePhone width={22} height={22} fill={colors.primaryColor} />
          </IconButton>
        )}
        <IconButton
          label={`Vezi pe harta drumul spre ${name}`}
          testID="Stores/Directions"
          onPress={() => void showOnMap()}
        >
          <Icons.StoreLocation width={22} height={22} fill={colors.primaryColor} />
        </IconButton>
      </View>
      <Text variant="body">{address}</Text>
      <TodaysStatus schedule={schedule} />
      <View style={[styles.line, {backgroundColor: roles.divider}]} />
      {schedule.length > 0 && (
        <Part title={t('myAccount:stores:details:schedule')}>
          <ScheduleLines schedule={schedule} />
        </Part>
      )}
      <Part title={t('myAccount:stores:details:contact:title')}>
        <Text variant="body">
          {t('myAccount:stores:details:contact:phone')}{' '}
          <Text tone="primary">{phone.replace(/\./g, ' ')}</Text>
        </Text>
        <Text variant="body">
          {`${t('myAccount:stores:details:contact:manager')} ${first_name} ${last_name}`}
        </Text>
      </Part>
    </ScrollView>
  );
}

function TodaysStatus({schedule}: {schedule: NonNullable<Store['schedule']>}) {
  const {colors} = useTheme();
  // Taken once, when the component mounts, so every later render compares the hours with the same
  // moment. The status does not change by itself while the popup stays open. The map screen keys
  // the popup by store id, so going to another store mounts it anew and reads the clock again.
  const [now] = useState(() => new Date());
  const today = hoursOn(schedule, now);
  // With no hours for today neither open nor closed can be claimed, so the line is left out.
  if (!today) {
    return null;
  }
  // One result drives the colour, the word and the hour, which keeps them in agreement. For hours
  // of 10:00 to 22:00 an open store shows 22:00 and a closed one shows 10:00.
  const isOpen = isOpenAt(today, now);
  return (
    <Text variant="body" testID="Stores/Status">
      <Text style={[styles.status, {color: isOpen ? colors.green : colors.primaryColor}]}>
        {t(isOpen ? 'myAccount:stores:details:open' : 'myAccount:stores:details:closed')}
      </Text>
      {' • '}
      {isOpen
        ? `${t('myAccount:stores:details:closingTime')}${today.closing_hours}`
        : `${t('myAccount:stores:details:openingTime')}${today.opening_hours}`}
    </Text>
  );
}

/**
 * The title has the header role, so screen readers can move from part to part.
 */
const Part = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={styles.part}>
    <Text variant="label" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </View>
);

interface IconButtonProps {
  label: string;
  testID: string;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The props are spread after the style, which works because IconButtonProps has no style that
 * could replace it. The label is needed because the child is a bare icon with no text.
 */
function IconButton(props: IconButtonProps) {
  const {roles} = useTheme();
  return <Touchable ignoresDoubleTap style={[styles.iconButton, {borderColor: roles.divider}]} {...props} />;
}

/**
 * The icon button is a circle: its radius of 22 is half of its 44 by 44 box.
 */
const styles = StyleSheet.create({
  content: {gap: SMALL_SIZE, paddingHorizontal: MEDIUM_SIZE, paddingBottom: MEDIUM_SIZE},
  header: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  name: {flex: 1, gap: 2},
  iconButton: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
  },
  status: {fontFamily: fonts.boldFont},
  line: {height: 1, marginVertical: 5},
  part: {gap: 5, marginBottom: DEFAULT_SIZE},
});
