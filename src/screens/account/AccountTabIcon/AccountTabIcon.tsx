import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {getAuthInfoState} from '@/state/selectors';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** The customer's initials, the logo for the shop's own people, a settings icon for a guest. */
export function AccountTabIcon({focused}: {focused: boolean}) {
  const customer = useSelector(getAuthInfoState)?.customer;
  const {colors, isDark, isKelda} = useTheme();

  if (!customer) {
    const focusedColor = isKelda ? colors.slate_400 : colors.primaryColor;
    const restingColor = isKelda && !isDark ? colors.slate_800 : colors.textColor;
    return <Icons.Setting fill={focused ? focusedColor : restingColor} />;
  }
  const isStaff = Boolean(customer.sales_consultant_id) || customer.type === 'telesales';
  const initials = [customer.first_name, customer.last_name]
    .map(name => name?.charAt(0).toUpperCase())
    .join('');
  return (
    <View style={[styles.circle, {backgroundColor: isStaff ? colors.lightYellow : colors.avatarBadge}]}>
      {isStaff ? (
        <Icons.Logo width={20} height={20} />
      ) : (
        <Text style={[styles.initials, {color: isDark ? colors.primaryBlack : colors.darkGray}]}>
          {initials}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 30,
    height: 30,
    borderRadius: 15,
    marginBottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  initials: {fontFamily: fonts.boldFont, fontSize: 12},
});
