/*
 * Reads and writes the user's answers as JSON in the device's storage.
 */
import {deviceStorage} from '@/platform/storage';

import {SERVICES} from './services';
import type {ServiceConsent} from './types';

const STORAGE_KEY = 'consents';

/**
 * An empty list passes, and so does an entry without a status. An entry of null fails.
 */
const isConsentList = (value: unknown): value is ServiceConsent[] =>
  Array.isArray(value) && value.every(entry => typeof entry?.templateId === 'string');

/** The user's answers; nothing until they have been given. */
export async function readConsents(): Promise<ServiceConsent[] | undefined> {
  try {
    // A missing item is parsed as null, which is no list and so gives undefined, as unreadable
    // JSON does.
    const stored: unknown = JSON.parse((await deviceStorage.getItem(STORAGE_KEY)) ?? 'null');
    return isConsentList(stored) ? stored : undefined;
  } catch {
    return undefined;
  }
}

export const saveConsents = (consents: ServiceConsent[]) =>
  deviceStorage.setItem(STORAGE_KEY, JSON.stringify(consents));

export const answerAll = (status: boolean): ServiceConsent[] =>
  SERVICES.map(({templateId}) => ({templateId, status}));
