/*
 * Checks how raw code and value pairs become store actions and feature flags. Each case goes
 * through apply, which feeds applyWebsiteConfiguration with two mocks and returns what they
 * received, in call order.
 */
import {setCommunicationMenuName} from '@/state/general/actions';
import {getGlobalConfig, setAdyenConfig, setBuyBackConfig} from '@/state/globalConfig/actions';

import {applyWebsiteConfiguration} from './websiteConfiguration';

function apply(values: Record<string, string>) {
  const dispatch = jest.fn();
  const setFeatureFlags = jest.fn();
  const entries = Object.entries(values).map(([code, value]) => ({code, value}));
  applyWebsiteConfiguration(entries, dispatch, setFeatureFlags);
  // Each mock call has one argument, so flattening the calls gives a plain list of the actions or
  // flags.
  return {actions: dispatch.mock.calls.flat(), flags: setFeatureFlags.mock.calls.flat()};
}

// The broken buyback and the null contactConfig dispatch nothing, while the broken fintaraConfig
// still dispatches, with null. The order of the expected actions is part of the check.
test('an entry that cannot be read leaves its setting alone, and the others are applied', () => {
  const {actions, flags} = apply({
    buyback: 'not JSON',
    adyenConfig: '{"environment":"test"}',
    contactConfig: 'null',
    featureFlags: '{"oldCart":true}',
    fintaraConfig: '{',
    accountMenuCommunicationLabel: 'Preferinte',
  });
  expect(actions).toEqual([
    setAdyenConfig({environment: 'test'} as never),
    getGlobalConfig(null),
    setCommunicationMenuName('Preferinte'),
  ]);
  expect(flags).toEqual([{oldCart: true}]);
});

test('texts of the trade-in that are missing are empty', () => {
  expect(apply({buyback: '{"bannerID":null,"title":"Buy back"}'}).actions[0]).toEqual(
    setBuyBackConfig({
      title: 'Buy back',
      subTitle: '',
      cardValues: [],
      modalInfo: {title: '', subTitle: '', buybackUnavailableMessage: ''},
    }),
  );
});

// Flags have to be a plain object: an empty one is passed on, an array or a number is not.
test.each([
  ['{}', [{}]],
  ['[]', []],
  ['3', []],
  ['', []],
])('feature flags that read %s', (value, expected) => {
  expect(apply({featureFlags: value, accountMenuCommunicationLabel: ''})).toEqual({
    actions: [getGlobalConfig(null)],
    flags: expected,
  });
});
