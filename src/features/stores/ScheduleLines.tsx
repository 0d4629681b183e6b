import {t} from '@/i18n';
import type {ScheduleEntry} from '@/models/stores';
import {Text} from '@/theme/Text';

import {getDaysSchedule} from './daysSchedule';

/** A store's hours below its details: the working days, Saturday and Sunday. */
export const ScheduleLines = ({schedule}: {schedule: readonly ScheduleEntry[]}) =>
  getDaysSchedule(schedule).map(({days, hours}) => (
    <Text key={days} variant="body">
      {days}: {hours ?? <Text tone="primary">{t('myAccount:stores:details:closed')}</Text>}
    </Text>
  ));
