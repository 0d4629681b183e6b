/*
 * Tests the home page against a scripted gateway and a real store, looking at placeholders,
 * banners, the campaign takeover and the report of a campaign view. A test scripts the answers it
 * needs, renders the screen, and then releases held requests or scrolls. Answers have to be
 * scripted before the action that requests them.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {buildSettings} from '@/config/buildSettings';
import {publishServices, Services} from '@/gateway/services/Services';
import {setTakeoverState} from '@/state/general/actions';
import {getPromotionSuccess} from '@/state/promotion/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {Text} from '@/theme/Text';

import {prefetchBanners} from './bannersRequest';
import {HomeScreen} from './HomeScreen';

jest.mock('./UpdateApp', () => ({UpdateApp: () => null}));

const BANNERS = 'GET v2/cms/banners';
const CAMPAIGN = 'GET promo/campaign/?include_products=1';
/**
 * Builds a banners answer with one group under the id of the home page. group('tv', 'telefoane')
 * gives two images, the first with the url "/tv/cpl/".
 */
const group = (...files: string[]) => ({
  items: [
    {
      id: buildSettings.HOMEPAGE_BANNERS_ID,
      images: files.map(file => ({file_mobile: file, url: `/${file}/cpl/`})),
    },
  ],
});
const campaign = {slug: 'zilele-casei', name: 'Zilele Casei'};
const noPage = {category: null, products: [] as [], tree: []};

/**
 * Stands in for the promotions screen and prints its route params, so that a test can check how it
 * was opened.
 */
const Campaign = ({route}: {route: {params?: object}}) => (
  <Text>{`Campaign ${JSON.stringify(route.params)}`}</Text>
);

let gateway: ReturnType<typeof scriptGateway>;
let store: ReturnType<typeof createAppStore>;
const logEvent = jest.fn();

const open = () => renderScreen(HomeScreen, {store, otherScreens: {PromotionsScreen: Campaign}});

// Gateway and store are new for each test. The logEvent mock is shared by the whole file, so its
// calls must be cleared or the views of one test would count in another.
beforeEach(() => {
  gateway = scriptGateway({'GET catalog/category/tree': [], [CAMPAIGN]: {campaign: null, ...noPage}});
  store = createAppStore();
  logEvent.mockClear();
  publishServices({
    ...Services,
    analyticsService: {logEvent, logPurchase: jest.fn(), enableAnalytics: jest.fn()},
  });
});

/**
 * Hidden elements are included, so a placeholder that is kept from screen readers is still found.
 */
const isWaiting = () => screen.queryAllByTestId('skeleton', {includeHiddenElements: true}).length > 0;
/**
 * Calls the refresh handler directly through the scroll view's props, in place of a pull gesture.
 */
const refresh = () => act(async () => screen.getByTestId('HomePage').props.refreshControl.props.onRefresh());

test('placeholders stand until the banners are there, which stay when a later request fails', async () => {
  const banners = gateway.hold(BANNERS);
  open();
  await act(untilIdle);
  expect(isWaiting()).toBe(true);
  await act(() => banners.answer(group('tv', 'telefoane')));
  expect(screen.getByTestId('Banner/2')).toBeOnTheScreen();
  expect(isWaiting()).toBe(false);

  // The second request fails after the first has succeeded, so a banner that is still there must
  // come from the earlier answer.
  gateway.fail(BANNERS, 500);
  await refresh();
  expect(screen.getByTestId('Banner/2')).toBeOnTheScreen();
});

test('home requests its banners itself when they could not be prefetched', async () => {
  gateway.fail(BANNERS, 444);
  // The prefetch has to fail before the good answer is scripted; only then does the banner prove
  // that the screen made a request of its own.
  await act(async () => prefetchBanners());
  gateway.answer(BANNERS, group('tv'));
  open();
  expect(await screen.findByTestId('Banner/1')).toBeOnTheScreen();
});

test("the campaign's placeholder goes when its request fails", async () => {
  gateway.answer(BANNERS, group('tv'));
  const campaignRequest = gateway.hold(CAMPAIGN);
  open();
  // With the banners already shown, a placeholder that remains isn't theirs. Failing the held
  // campaign request must then remove the last one.
  await screen.findByTestId('Banner/1');
  await waitFor(() => expect(isWaiting()).toBe(true));
  await act(() => campaignRequest.fail(500));
  expect(isWaiting()).toBe(false);
});

test('a campaign that takes over opens in place of the page, once', async () => {
  gateway.answer(CAMPAIGN, {campaign: {...campaign, mobile_takeover: true}, ...noPage});
  open();
  expect(await screen.findByText('Campaign {"withoutOpenTransition":true}')).toBeOnTheScreen();
  // A cleared pending slug together with the remembered last slug records that this campaign has
  // had its turn.
  expect(store.getState().generalInfo.takeoverState).toMatchObject({
    pendingTakeoverSlug: null,
    lastTakeoverSlug: campaign.slug,
  });
});

test('the view of the campaign is reported once the shopper has scrolled to it', async () => {
  store.dispatch(setTakeoverState({lastTakeoverCheck: Date.now()}));
  // The campaign is put into the store before rendering, so its banner doesn't depend on a request
  // here.
  store.dispatch(getPromotionSuccess({campaign, ...noPage}));
  open();
  await screen.findByTestId('CampaignBanner');
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByTestId('HomePage'), {nativeEvent: {contentOffset: {x: 0, y}}});
  // Keeps only events about this campaign, as other banners log through the same mock.
  const views = () => logEvent.mock.calls.filter(([, {creative_name}]) => creative_name === campaign.slug);
  // The threshold is exclusive: 1000 reports nothing and 1001 does. Going back to the top and down
  // to 1200 must add no second view.
  await act(async () => scrollTo(1000));
  expect(views()).toEqual([]);
  await act(async () => scrollTo(1001));
  await act(async () => scrollTo(0));
  await act(async () => scrollTo(1200));
  expect(views()).toEqual([
    [
      'view_promotion',
      {
        promotion_name: 'VELMAR - HOMEPAGE',
        creative_name: campaign.slug,
        creative_slot: 1,
        events: expect.objectContaining({interaction_location: 'VELMAR - HOMEPAGE', content_group: 'home'}),
      },
    ],
  ]);
});
