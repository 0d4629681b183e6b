/*
 * Shows the benefit passed in the route parameters, with its description as the title and two
 * blocks of HTML, top before bottom, in one scroll view. Nothing is requested here.
 */
import {ScrollView} from 'react-native';

import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {useRouteParams} from '@/navigation/routeParams';
import {DEFAULT_SIZE} from '@/theme/scaling';

/** Details of one of the product's benefits. */
export function ProductBenefitsScreen() {
  // Without parameters or a benefit the empty object stands in, so title and blocks are undefined
  // instead of the access throwing.
  const {description, content} = useRouteParams<'ProductBenefitsScreen'>()?.benefitItem ?? {};
  // Added to the bottom padding, so that the end of the content can be scrolled clear of the tab
  // bar.
  const bottom = useTabBarInset();
  return (
    <Screen title={description} headerProps={{showSearchIcon: false}} testID="Benefit">
      <ScrollView
        contentContainerStyle={{
          gap: DEFAULT_SIZE,
          padding: DEFAULT_SIZE,
          paddingBottom: bottom + DEFAULT_SIZE,
        }}
      >
        <HtmlContent ignoresSizes html={content?.cms_block_top?.content} />
        <HtmlContent ignoresSizes html={content?.cms_block_bottom?.content} />
      </ScrollView>
    </Screen>
  );
}
