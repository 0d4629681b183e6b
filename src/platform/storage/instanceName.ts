import {isKeldaEdition} from '@/config/buildSettings';

/** Each edition keeps its own values, so neither ever reads the other's. */
export const storageInstanceName = isKeldaEdition ? 'keldaStorage' : 'velmarStorage';
