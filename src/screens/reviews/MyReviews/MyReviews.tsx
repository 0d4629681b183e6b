import {Screen} from '@/components/Screen/Screen';
import {tab, VMTabView} from '@/components/VMTabView/VMTabView';
import {t} from '@/i18n';

import {ReviewsAccount} from './ReviewsAccount';
import {WriteReviews} from './WriteReviews';

const tabs = () => [
  tab({label: t('myAccount:myReviews:addReviews'), TabContentComponent: WriteReviews}),
  tab({label: t('myAccount:myReviews:publishedReviews'), TabContentComponent: ReviewsAccount}),
];

/** The customer's purchases to review, and the existing reviews. */
export const MyReviews = () => (
  <Screen
    hidesTabBar
    testID="MyReviews"
    title={t('myAccount:myReviews:title')}
    headerProps={{showSearchIcon: false}}
  >
    <VMTabView tabs={tabs()} />
  </Screen>
);
