import type {StyleProp, ViewStyle} from 'react-native';
import {useSelector} from 'react-redux';

import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {t} from '@/i18n';
import {getAuthInfoState} from '@/state/selectors';

/** Tells guests that an account is created with their order. */
export const GuestNotice = ({style}: {style?: StyleProp<ViewStyle>}) =>
  useSelector(getAuthInfoState) ? null : (
    <VMWarningCard message={t('basket:checkout:warningCheckoutGuestUser')} style={style} />
  );
