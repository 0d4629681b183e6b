import type {TouchArea} from './types';

export const touchArea: TouchArea = room => ({hitSlop: room});
