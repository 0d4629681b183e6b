/*
 * Lays out a menu card as a whole screen, with a title, no search icon and scrolling content.
 */
import {ScrollView} from 'react-native';

import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {MEDIUM_SIZE} from '@/theme/scaling';

import {MenuCard, type MenuCardProps} from './MenuCard';

/** A screen that holds only a menu. */
export function MenuScreen({title, ...menuProps}: MenuCardProps & {title: string | undefined}) {
  // The inset is part of the scrolled content, so the last row can be moved clear of the tab bar.
  const paddingBottom = useTabBarInset() + MEDIUM_SIZE;
  return (
    <Screen title={title} headerProps={{showSearchIcon: false}}>
      <ScrollView contentContainerStyle={{paddingTop: MEDIUM_SIZE, paddingBottom}}>
        <MenuCard {...menuProps} />
      </ScrollView>
    </Screen>
  );
}
