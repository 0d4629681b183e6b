/*
 * Chooses what a brand screen shows from the state of its request: the answer, a skeleton, a
 * not-found message or a retry. The caller makes the request and passes its state in; the menu
 * comes from the answer, the content from the children. Both refs go to the caller's section
 * scrolling, one for the scroll view and one for the content inside it.
 */
import type {ReactNode, Ref} from 'react';
import {ScrollView, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {NOT_FOUND_STATUS_CODE} from '@/constants/constants';
import type {useRequest} from '@/features/requests/useRequest';
import {hasStatus} from '@/gateway/hasStatus';
import type {ShopInShopMenuItem} from '@/models/promotions';
import {MEDIUM_SIZE} from '@/theme/scaling';

import {SiSMenu} from './SiSMenu';
import {SkeletonSiS} from './SkeletonSiS';

interface BrandPageProps {
  title: string | undefined;
  /**
   * Asks for no more of the answer than an optional menu, so requests with different answers can
   * share this frame.
   */
  request: Pick<
    ReturnType<typeof useRequest<{menu?: ShopInShopMenuItem[]}>>,
    'data' | 'isLoading' | 'error' | 'reload'
  >;
  /** Menu items whose address contains this are marked. */
  activeUrl?: string;
  isAppleTheme: boolean;
  /** From `useSectionScroll`. */
  scrollViewRef?: Ref<ScrollView>;
  contentRef?: Ref<View>;
  /** Shown once the request has been answered. */
  children: ReactNode;
}

/** The frame of a brand's page and of its categories: menu and content, or why there is none. */
export function BrandPage({
  title,
  request: {data, isLoading, error, reload},
  activeUrl,
  isAppleTheme,
  scrollViewRef,
  contentRef,
  children,
}: BrandPageProps) {
  const tabBarInset = useTabBarInset();

  const renderContent = () => {
    // Data is checked first, so an answer at hand stays visible even if the request is loading or
    // has an error as well.
    if (data) {
      // The double negation matters: an empty menu's length of 0 would otherwise be rendered as
      // text outside a Text, which React Native rejects. The content view is marked as not
      // collapsable so that Android keeps a native view for its ref. The bottom padding lets the
      // last content scroll clear of the tab bar.
      return (
        <>
          {!!data.menu?.length && (
            <SiSMenu menu={data.menu} activeUrl={activeUrl} isAppleTheme={isAppleTheme} />
          )}
          <ScrollView
            ref={scrollViewRef}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{paddingBottom: tabBarInset + MEDIUM_SIZE}}
          >
            <View ref={contentRef} collapsable={false}>
              {children}
            </View>
          </ScrollView>
        </>
      );
    }
    if (isLoading) {
      return <SkeletonSiS />;
    }
    // Retrying is offered for failures other than "not found", where asking again would hardly
    // change the answer.
    return hasStatus(error, NOT_FOUND_STATUS_CODE) ? (
      <VMEmptyListView icon={Icons.ErrorIcon} title="Ne pare rau, pagina nu a fost gasita" />
    ) : (
      <LoadFailure onRetry={() => void reload()} />
    );
  };

  return <Screen title={title}>{renderContent()}</Screen>;
}
