/*
 * Renders a saved address as one radio option: the whole card is the touch target, and the mark
 * only reflects isChecked. It keeps no state, so the parent decides which card is checked and
 * passes that back after a press. The second line of text depends on whether the address belongs
 * to a company.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {RadioMark} from '@/components/form/RadioMark';
import {Touchable} from '@/components/Touchable/Touchable';
import type {CustomerAddress} from '@/models/customer';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {fiscalCodeText, fullName, isCompanyAddress, ownerText, placeText} from './addressTexts';

interface AddressCardProps {
  address: CustomerAddress;
  isChecked: boolean;
  onCheckBoxPress?: () => void;
  /**
   * Comes last in the style list, so it can override the card's padding, corners and background.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Replaces the card's usual texts. */
  children?: ReactNode;
}

/**
 * Empty parts are dropped before joining, so an address without a phone number shows the name
 * alone, with no dangling dash.
 */
const personText = (address: CustomerAddress) =>
  [fullName(address), address.telephone].filter(Boolean).join(' - ');

/** A saved address that can be chosen. */
export function AddressCard({
  address,
  isChecked,
  onCheckBoxPress,
  containerStyle,
  children,
}: AddressCardProps) {
  const {roles} = useTheme();
  // Children of null or undefined fall back to the usual texts, while false or an empty text
  // replaces them with nothing.
  return (
    <Touchable
      role="radio"
      aria-checked={isChecked}
      testID="AddressCard"
      onPress={onCheckBoxPress}
      style={[styles.card, sharedStyles.cardShadow, {backgroundColor: roles.surface}, containerStyle]}
    >
      <RadioMark isChecked={isChecked} />
      <View style={styles.texts}>
        {children ?? (
          <>
            <Text variant="label">{ownerText(address)}</Text>
            <Text variant="body">
              {isCompanyAddress(address) ? fiscalCodeText(address) : personText(address)}
            </Text>
            <Text variant="body" tone="muted">
              {placeText(address)}
            </Text>
          </>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The text column takes the width left beside the mark, so long lines wrap inside the card.
 */
const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, padding: DEFAULT_SIZE, ...leafCorners},
  texts: {flex: 1, gap: 2},
});
