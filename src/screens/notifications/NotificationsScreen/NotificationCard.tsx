/*
 * Draws a notification as a card with its name, its text and, where there are any, a picture and a
 * date. The link decides what surrounds the card: a destination makes it touchable, while a
 * missing one or one of kind `outside` leaves the same card plain.
 */
import dayjs from 'dayjs';
import {StyleSheet} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMImage} from '@/components/VMImage/VMImage';
import type {PushNotificationItem} from '@/models/content';
import {openDestination, readShopLink} from '@/navigation/openShopLink';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** A message of the shop. It opens what it announces, but no other website. */
export function NotificationCard({notification}: {notification: PushNotificationItem}) {
  const {name, contents, big_picture, completed_at, url, data} = notification;
  // With `||` an empty `data.url` gives way to `url` too, which `??` would not do.
  const destination = readShopLink(data?.url || url);
  // `completed_at` counts seconds, as `dayjs.unix` expects; null or 0 draws no date.
  const card = (
    <CardFrame style={styles.card}>
      <Text variant="heading">{name}</Text>
      <Text variant="body">{contents.en}</Text>
      {!!big_picture && <VMImage source={{uri: big_picture}} resizeMode="contain" style={styles.picture} />}
      {!!completed_at && (
        <Text variant="caption" tone="muted" style={styles.date}>
          {dayjs.unix(completed_at).format('DD-MM-YYYY')}
        </Text>
      )}
    </CardFrame>
  );
  return destination && destination.kind !== 'outside' ? (
    <Touchable
      role="link"
      testID="Notifications/Card"
      ignoresDoubleTap
      onPress={() => openDestination(destination)}
    >
      {card}
    </Touchable>
  ) : (
    card
  );
}

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  picture: {width: '100%', height: 200},
  date: {alignSelf: 'flex-end'},
});
