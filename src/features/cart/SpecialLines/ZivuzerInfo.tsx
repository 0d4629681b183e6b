/*
 * Shows the option and phone number of a top-up line and drives the sheet for changing that
 * number. The typed number lives here and not in the sheet, so it outlasts closing. Sending closes
 * the sheet, runs the request and marks it as pending meanwhile. The row itself keeps showing the
 * number of the line, so it changes only when the line does.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {CartLine} from '@/models/cart';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {TopUpPhoneSheet} from './TopUpPhoneSheet';
import {changeTopUpPhone} from '../changes/topUpPhone';

interface ZivuzerInfoProps {
  /**
   * The caller renders this only for lines that have top-up data, as neither level may be missing.
   */
  zivuzerInfo: NonNullable<NonNullable<CartLine['additional_data']>['zivuzer']>;
  /** The line's `id`. */
  productId: number;
}

/** What a prepaid top-up is worth and the phone number that gets it, which can be changed until the order. */
export function ZivuzerInfo({zivuzerInfo: {name, phone_number = ''}, productId}: ZivuzerInfoProps) {
  const {colors, roles} = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const [isSending, setIsSending] = useState(false);
  /** The typed number is kept while the sheet is closed, and reset when the line's number changes. */
  const [entry, setEntry] = useState({phone: phone_number, of: phone_number});
  // Setting state during rendering makes React render again at once, before the old entry reaches
  // the screen. The check ends the loop: when the prop goes from A to B, the entry becomes B with
  // `of` B, and the next pass finds them equal.
  if (entry.of !== phone_number) {
    setEntry({phone: phone_number, of: phone_number});
  }

  // The sheet is closed before the request starts, so the customer can reopen it while the request
  // is pending. isSending then keeps the primary button disabled, which prevents a second request
  // in parallel.
  const send = async () => {
    setIsOpen(false);
    setIsSending(true);
    await changeTopUpPhone(productId, entry.phone);
    setIsSending(false);
  };

  // Without a phone number the row is left out, and with it the only way to open the sheet.
  return (
    <View style={[styles.block, {borderTopColor: roles.divider}]}>
      <Text variant="body">
        <Text tone="muted">{t('basket:checkout:zivuzerInfo:option')}:</Text> {name}
      </Text>
      {!!phone_number && (
        <Touchable testID="Cart/ChangeTopUpPhone" style={styles.phone} onPress={() => setIsOpen(true)}>
          <View style={styles.texts}>
            <Text variant="body">
              <Text tone="muted">{t('basket:checkout:zivuzerInfo:phone')}:</Text> {phone_number}
            </Text>
            <Text variant="caption" tone="muted" style={styles.hint}>
              {t('basket:checkout:zivuzerInfo:infoText')}
            </Text>
          </View>
          <VMIconFont name="arrow-down" size={20} color={colors.callToAction} />
        </Touchable>
      )}
      <BottomModal visible={isOpen} onClose={() => setIsOpen(false)}>
        <TopUpPhoneSheet
          phone={entry.phone}
          isSending={isSending}
          onChange={phone => setEntry({phone, of: phone_number})}
          onSend={() => void send()}
          onClose={() => setIsOpen(false)}
        />
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {gap: 6, paddingTop: SMALL_SIZE, borderTopWidth: 1},
  phone: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  texts: {flex: 1, gap: 2},
  hint: {fontStyle: 'italic'},
});
