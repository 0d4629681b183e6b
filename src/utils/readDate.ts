import dayjs from 'dayjs';

import {isoDate} from './isoDate';

/** A date of the backend, in the device's time zone. Invalid if it can't be read. */
export const readDate = (written: string) => dayjs(isoDate(written));
