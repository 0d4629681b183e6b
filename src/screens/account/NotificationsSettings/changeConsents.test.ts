import {analyticsSdk} from '@/platform/analyticsSdk';
import {consentPlatform} from '@/platform/consent';
import {consentTemplates} from '@/platform/consent/templates';
import {pushSdk} from '@/platform/pushSdk';

import {changeConsents} from './changeConsents';

const {push, analytics, socialAds} = consentTemplates;

test.each([
  [
    'refused',
    {[push]: false, [analytics]: false},
    ['optOut', 'push false', 'signals false', 'collection false'],
    true,
  ],
  [
    'granted, which subscribes nobody',
    {[push]: true, [analytics]: true},
    ['push true', 'signals true', 'collection true'],
    false,
  ],
  ['of other services alone', {[socialAds]: false}, [], false],
])('consents %s', async (_case, answers, expected, isPushRefused) => {
  const told: string[] = [];
  const consents = Object.entries(answers).map(([templateId, status]) => ({templateId, status}));
  jest.spyOn(consentPlatform, 'showSecondLayer').mockResolvedValue(consents);
  jest.spyOn(pushSdk, 'optOut').mockImplementation(() => void told.push('optOut'));
  jest.spyOn(pushSdk, 'setConsentGiven').mockImplementation(isGiven => void told.push(`push ${isGiven}`));
  jest
    .spyOn(analyticsSdk, 'setConsent')
    .mockImplementation(async isGiven => void told.push(`signals ${isGiven}`));
  jest
    .spyOn(analyticsSdk, 'setCollectionEnabled')
    .mockImplementation(async isOn => void told.push(`collection ${isOn}`));
  expect(await changeConsents(false)).toBe(isPushRefused);
  expect(told).toEqual(expected);
});

test('refused push notifications are reported although analytics fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(consentPlatform, 'showSecondLayer').mockResolvedValue([
    {templateId: analytics, status: false},
    {templateId: push, status: false},
  ]);
  jest.spyOn(analyticsSdk, 'setConsent').mockRejectedValue(new Error('Not started'));
  expect(await changeConsents(false)).toBe(true);
});
