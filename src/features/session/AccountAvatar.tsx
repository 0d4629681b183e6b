import {StyleSheet, View, type ViewStyle} from 'react-native';

import {Icons} from '@/brands/Icons';
import type {Customer} from '@/models/customer';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {isStaff} from './staff';

const initialOf = (name: string | undefined) => ([...(name ?? '')][0] ?? '').toUpperCase();

interface AccountAvatarProps {
  customer: Customer;
  side: number;
  fontSize: number;
  logoSide: number;
  style?: ViewStyle;
}

/** The customer's initials, or the logo for the shop's own people. */
export function AccountAvatar({customer, side, fontSize, logoSide, style}: AccountAvatarProps) {
  const {colors, isDark} = useTheme();
  const isOwnPerson = isStaff(customer);
  const backgroundColor = isOwnPerson ? colors.lightYellow : colors.avatarBadge;
  return (
    <View style={[styles.badge, {width: side, height: side, backgroundColor}, style]}>
      {isOwnPerson ? (
        <Icons.Logo width={logoSide} height={logoSide} />
      ) : (
        <Text style={[styles.initials, {fontSize, color: isDark ? colors.primaryBlack : colors.darkGray}]}>
          {initialOf(customer.first_name)}
          {initialOf(customer.last_name)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {alignItems: 'center', justifyContent: 'center'},
  initials: {fontFamily: fonts.boldFont},
});
