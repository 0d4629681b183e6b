/*
 * Fetches one CMS page by its path and shows its HTML in a titled screen. The state of the request
 * picks the view: a retry view after a failure, placeholder bars while loading, and then the text.
 * The HTML goes through addDomainLink before HtmlContent gets it.
 */
import {ScrollView, StyleSheet} from 'react-native';

import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {addDomainLink} from '@/utils/html';

/**
 * The page is optional, so an answer without one leads to undefined HTML through the optional
 * chaining below, not to an exception.
 */
type PageAnswer = {page?: {content: string}};

interface ContentPageProps {
  title: string;
  /** Names the page in the address of its request; without it there is only the header. */
  pagePath: string | undefined;
}

/** A screen with a text of the shop's own pages. */
export function ContentPage({title, pagePath}: ContentPageProps) {
  // The path is part of the key, so two pages don't share one entry. isEnabled holds the request
  // back for an undefined or empty path; without it the template would ask for
  // "cms/pages/undefined".
  const {data, isLoading, hasFailed, reload} = useRequest(
    ['contentPage', pagePath],
    async () => (await orvikAxiosInstance.get<PageAnswer>(`cms/pages/${pagePath}`)).data,
    {isEnabled: Boolean(pagePath), isPublic: true},
  );
  // Added to the bottom padding, so that the last lines of the text can be scrolled clear of the
  // tab bar.
  const bottomInset = useTabBarInset();

  return (
    <Screen title={title} headerProps={{showSearchIcon: false}} background="surface">
      {hasFailed ? (
        <LoadFailure onRetry={reload} />
      ) : (
        <ScrollView
          tabIndex={0}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, {paddingBottom: bottomInset + MEDIUM_SIZE}]}
        >
          <SkeletonContent isOnSurface isLoading={isLoading} layout={LINES} containerStyle={styles.lines}>
            <HtmlContent html={addDomainLink(data?.page?.content)} />
          </SkeletonContent>
        </ScrollView>
      )}
    </Screen>
  );
}

const LINES = (['60%', '100%', '100%', '90%', '100%', '70%'] as const).map(width => ({width, height: 16}));

const styles = StyleSheet.create({
  content: {padding: MEDIUM_SIZE},
  lines: {gap: SMALL_SIZE},
});
