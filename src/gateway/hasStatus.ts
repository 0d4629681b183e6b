import {isAxiosError} from 'axios';

import type {ErrorBody} from '@/models/common';

/** The backend sends the status as HTTP status or in the body. */
export const hasStatus = (error: unknown, status: number): boolean =>
  isAxiosError<ErrorBody>(error) &&
  (error.response?.status === status || error.response?.data?.statusCode === status);
