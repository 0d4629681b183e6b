/*
 * Renders the initialiser and the ad block together under a real flag provider, with the ad
 * service and the link opener mocked. A helper component sets the flag from inside the provider,
 * so a rerender switches ads on or off as the app would. InitFootPrintsAI keeps its started flag
 * in the module, so the two tests share it, and the one that counts the configure calls has to run
 * first.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useEffect} from 'react';

import {FeatureFlagsProvider, useFeatureFlag} from '@/config/featureFlags';
import {openAddress} from '@/platform/links';
import {retailMedia} from '@/platform/retailMedia';

import {FootPrintsAI} from './FootPrintsAI';
import {InitFootPrintsAI} from './InitFootPrintsAI';

/**
 * One log for two mocks, so that the order of the report and the opening can be compared.
 */
const calls: string[] = [];
jest.mock('@/platform/links', () => ({openAddress: jest.fn()}));
jest.mock('@/platform/retailMedia', () => ({
  retailMedia: {configure: jest.fn(), getDisplayAds: jest.fn(), reportVisit: jest.fn()},
}));

const ad = {
  contentUrl: 'https://ads.example/1.jpg',
  linkUrl: 'https://brand.example',
  campaignId: 'c',
  adId: '1',
};

function Flags({footPrintsAI}: {footPrintsAI: boolean}) {
  const {setFeatureFlagsValues} = useFeatureFlag();
  useEffect(() => setFeatureFlagsValues({footPrintsAI}), [footPrintsAI, setFeatureFlagsValues]);
  return null;
}
const page = (footPrintsAI: boolean) => (
  <FeatureFlagsProvider>
    <Flags footPrintsAI={footPrintsAI} />
    <InitFootPrintsAI />
    <FootPrintsAI categoryKey="tv" />
  </FeatureFlagsProvider>
);

beforeEach(() => {
  calls.length = 0;
  // Initialisation fails in both tests, which shows that ads appear nevertheless.
  jest.mocked(retailMedia.configure).mockRejectedValue(new Error('refused'));
  // Both ads have the same adId; the test IDs Ad/1 and Ad/2 come from their positions.
  jest.mocked(retailMedia.getDisplayAds).mockResolvedValue([ad, {...ad, linkUrl: undefined}]);
  jest.mocked(retailMedia.reportVisit).mockImplementation(({adId}) => void calls.push(`visit ${adId}`));
  jest.mocked(openAddress).mockImplementation(async address => Boolean(calls.push(`open ${address}`)));
});

test('the ad service is initialised once, and asked for ads only while they are switched on', async () => {
  const {rerender} = render(page(false));
  // Lets effects and settled promises finish; without it the negative checks below could pass too
  // early.
  await act(async () => undefined);
  expect(retailMedia.configure).not.toHaveBeenCalled();
  expect(retailMedia.getDisplayAds).not.toHaveBeenCalled();

  for (const isAllowed of [true, false, true]) {
    rerender(page(isAllowed));
    await act(async () => undefined);
    expect(Boolean(screen.queryByTestId('Ad/1'))).toBe(isAllowed);
  }
  expect(retailMedia.configure).toHaveBeenCalledTimes(1);
  expect(retailMedia.getDisplayAds).toHaveBeenCalledWith('tv');
});

test('a tap tells the service first and then opens the ad; one without a link does nothing', async () => {
  render(page(true));
  fireEvent.press(await screen.findByTestId('Ad/1'));
  fireEvent.press(screen.getByTestId('Ad/2'));
  expect(calls).toEqual(['visit 1', 'open https://brand.example']);
});
