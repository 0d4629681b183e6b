import {isAxiosError} from 'axios';

import type {ErrorBody} from '@/models/common';

/** The gateway says its status in the answer or in its body. */
export const hasStatus = (error: unknown, status: number): boolean =>
  isAxiosError<ErrorBody>(error) &&
  (error.response?.status === status || error.response?.data?.statusCode === status);
