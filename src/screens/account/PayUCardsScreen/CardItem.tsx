import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {isExpired} from '@/features/payment/isExpired';
import {t} from '@/i18n';
import type {SavedPaymentCard} from '@/models/payments';
import {touchArea} from '@/platform/touchArea';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface CardItemProps {
  card: SavedPaymentCard;
  /** A change of this card is pending. */
  isBusy: boolean;
  /** A change of another card is pending: they are sent one by one. */
  isLocked: boolean;
  /** Undefined if there are no default cards. */
  onSetDefault?: () => void;
  onDelete: () => void;
}

/** A saved card. */
export function CardItem({card, isBusy, isLocked, onSetDefault, onDelete}: CardItemProps) {
  const {colors, isKelda, roles} = useTheme();
  const isOld = isExpired(card);
  // In dark mode the faint texts are nearly white, brighter than the button that can be pressed.
  const grey = {color: colors.mediumGray};
  const glyphColor = isOld
    ? colors.mediumGray
    : card.is_default
      ? colors.green
      : isKelda
        ? colors.lightGray
        : colors.secondaryColor;
  const isFixed = isOld || card.is_default || isLocked;

  const line = (label: string, value: string | undefined) => (
    <Text variant="body" style={isOld && grey}>
      {`${label}: `}
      <Text variant="label" style={isOld && grey}>
        {value}
      </Text>
    </Text>
  );

  return (
    <CardFrame style={styles.card}>
      <View style={styles.head}>
        <VMIconFont name="card-filled" size={25} color={glyphColor} />
        <View style={styles.title}>
          {card.is_default && (
            <Text variant="label" tone="success" style={isOld && grey}>
              {t('myAccount:payUCards:mainCard')}
            </Text>
          )}
        </View>
        <Touchable
          label={`Sterge cardul ${card.cc_mask}`}
          disabled={isLocked}
          testID="SavedCards/Delete"
          {...touchArea(SMALL_SIZE)}
          onPress={onDelete}
        >
          <VMIconFont name="delete" size={25} color={isLocked ? colors.mediumGray : roles.text} />
        </Touchable>
      </View>
      {line(t('myAccount:payUCards:cardNumber'), card.cc_mask)}
      {line(t('myAccount:payUCards:expirationDate'), card.cc_exp_date)}
      {onSetDefault && (
        <Touchable
          label={`${t('myAccount:payUCards:setAsDefault')}, ${card.cc_mask}`}
          disabled={isFixed}
          testID="SavedCards/SetDefault"
          style={styles.action}
          onPress={onSetDefault}
        >
          <Text variant="label" tone="primary" style={isFixed && grey}>
            {t('myAccount:payUCards:setAsDefault')}
          </Text>
        </Touchable>
      )}
      {isBusy && <SpinnerLayer />}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {gap: 6, padding: DEFAULT_SIZE},
  head: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  title: {flex: 1},
  action: {alignSelf: 'flex-start', minHeight: 32, justifyContent: 'center'},
});
