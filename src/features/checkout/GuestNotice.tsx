import type {StyleProp, ViewStyle} from 'react-native';
import {useSelector} from 'react-redux';

import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {t} from '@/i18n';
import {getAuthInfoState} from '@/state/selectors';

/** Tells guests that their order brings them an account. */
export const GuestNotice = ({style}: {style?: StyleProp<ViewStyle>}) =>
  useSelector(getAuthInfoState) ? null : (
    <VMWarningCard message={t('basket:checkout:warningCheckoutGuestUser')} style={style} />
  );
