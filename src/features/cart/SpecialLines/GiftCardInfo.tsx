/*
 * Prints the recipient's address and the message of a gift card under a dividing line, with the
 * message cut after three lines.
 */
import {StyleSheet, View} from 'react-native';

import type {CartLine} from '@/models/cart';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * Both levels are optional in the line, so the caller has to rule out a missing additional_data
 * and a missing gift_card before rendering this.
 */
type GiftCard = NonNullable<NonNullable<CartLine['additional_data']>['gift_card']>;

/** Who gets a gift card, and what it says. */
export function GiftCardInfo({giftCardInfo: {to_email, message}}: {giftCardInfo: GiftCard}) {
  const {roles} = useTheme();
  return (
    <View style={[styles.block, {borderTopColor: roles.divider}]}>
      <Text variant="body" tone="muted">
        Email beneficiar: <Text variant="label">{to_email}</Text>
      </Text>
      <Text variant="body" tone="muted" numberOfLines={3}>
        Mesaj pentru beneficiar: <Text variant="label">{message}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({block: {gap: 6, paddingTop: SMALL_SIZE, borderTopWidth: 1}});
