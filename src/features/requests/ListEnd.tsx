import {StyleSheet, View} from 'react-native';

import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMLoadMoreBtn} from '@/components/VMLoadMoreBtn/VMLoadMoreBtn';
import {t} from '@/i18n';
import {SMALL_SIZE} from '@/theme/scaling';

import type {usePagedRequest} from './usePagedRequest';

interface ListEndProps {
  /** The result of `usePagedRequest`. */
  list: Pick<ReturnType<typeof usePagedRequest>, 'isLoadingMore' | 'hasMoreFailed' | 'hasMore' | 'loadMore'>;
  /** The text of a button that loads the next page. Without it there is none. */
  moreLabel?: string;
}

/**
 * The end of a list: a spinner while the next page is loading, else the button that loads it. A list without one has a
 * retry button after a failure.
 */
export function ListEnd({list, moreLabel}: ListEndProps) {
  if (list.isLoadingMore) {
    return (
      <View style={styles.end}>
        <LottieAnimation />
      </View>
    );
  }
  if (moreLabel) {
    return list.hasMore ? <VMLoadMoreBtn description={moreLabel} onPress={list.loadMore} /> : null;
  }
  return list.hasMoreFailed ? (
    <View style={styles.end}>
      <VMButton
        width="60%"
        look="outlined"
        size="medium"
        accessabilityLabel="List/Retry"
        onPress={list.loadMore}
      >
        {t('misc:retry')}
      </VMButton>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  end: {height: 60, alignItems: 'center', justifyContent: 'center', marginTop: SMALL_SIZE},
});
