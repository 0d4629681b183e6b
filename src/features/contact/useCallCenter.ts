import {useSelector} from 'react-redux';

import {buildSettings} from '@/config/buildSettings';
import type {ContactInfo} from '@/models/content';
import {getContactInfoConfig} from '@/state/selectors';

const DEFAULT: ContactInfo = {
  contactPhone: buildSettings.CALL_CENTER_PHONE,
  contactPhoneSecondary: buildSettings.CALL_CENTER_SECOND_PHONE,
  scheduleWorkDays: 'Luni - Vineri: 08:00 - 21:00',
  scheduleSaturday: 'Sambata: 08:00 - 17:00',
  scheduleSunday: 'Duminica: Indisponibil',
  address: buildSettings.HEAD_OFFICE_ADDRESS,
  fax: buildSettings.HEAD_OFFICE_FAX,
};

/** Numbers and hours of the call centre: the shop's present ones, else those of the build. */
export const useCallCenter = (): ContactInfo => useSelector(getContactInfoConfig) ?? DEFAULT;
