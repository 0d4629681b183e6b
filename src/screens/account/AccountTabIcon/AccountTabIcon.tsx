import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {AccountAvatar} from '@/features/session/AccountAvatar';
import {getAuthInfoState} from '@/state/selectors';
import {useTheme} from '@/theme/useTheme';

/** Who is signed in, or a settings icon for a guest. */
export function AccountTabIcon({focused}: {focused: boolean}) {
  const customer = useSelector(getAuthInfoState)?.customer;
  const {colors, isDark, isKelda, roles} = useTheme();

  if (customer) {
    return (
      <AccountAvatar
        customer={customer}
        side={30}
        fontSize={12}
        logoSide={20}
        style={{borderRadius: 15, marginBottom: 10}}
      />
    );
  }
  const focusedColor = isKelda ? colors.slate_400 : colors.primaryColor;
  const restingColor = isKelda && !isDark ? colors.slate_800 : roles.text;
  return <Icons.Setting fill={focused ? focusedColor : restingColor} />;
}
