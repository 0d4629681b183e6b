/*
 * Draws a square badge for an account. `isStaff` decides both the background colour and the
 * content: a logo for staff, otherwise initials taken from the customer's names or e-mail.
 */
import {StyleSheet, View, type ViewStyle} from 'react-native';

import {Icons} from '@/brands/Icons';
import type {Customer} from '@/models/customer';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {isStaff} from './staff';

/**
 * Spreading the text splits it by code points, so a first character made of two UTF-16 units isn't
 * cut in half. A missing name gives an empty text.
 */
const initialOf = (name: string | undefined) => ([...(name ?? '')][0] ?? '').toUpperCase();

interface AccountAvatarProps {
  customer: Customer;
  side: number;
  fontSize: number;
  logoSide: number;
  /**
   * Applied last, so it can override the badge's size and background.
   */
  style?: ViewStyle;
}

/**
 * `+` binds more tightly than `||`, so the e-mail counts only if both names yield nothing. Ana Pop
 * gives "AP", and a customer with only the last name Pop gives "P".
 */
const initialsOf = ({first_name, last_name, email}: Customer) =>
  initialOf(first_name) + initialOf(last_name) || initialOf(email);

/** The customer's initials, or the logo for staff members. */
export function AccountAvatar({customer, side, fontSize, logoSide, style}: AccountAvatarProps) {
  const {colors, isDark} = useTheme();
  const isStaffMember = isStaff(customer);
  const backgroundColor = isStaffMember ? colors.lightYellow : colors.avatarBadge;
  return (
    <View style={[styles.badge, {width: side, height: side, backgroundColor}, style]}>
      {isStaffMember ? (
        <Icons.Logo width={logoSide} height={logoSide} />
      ) : (
        <Text style={[styles.initials, {fontSize, color: isDark ? colors.primaryBlack : colors.darkGray}]}>
          {initialsOf(customer)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {alignItems: 'center', justifyContent: 'center'},
  initials: {fontFamily: fonts.boldFont},
});
