import {StyleSheet, View} from 'react-native';

import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMLoadMoreBtn} from '@/components/VMLoadMoreBtn/VMLoadMoreBtn';
import {t} from '@/i18n';
import {SMALL_SIZE} from '@/theme/scaling';

import type {usePagedRequest} from './usePagedRequest';

interface ListEndProps {
  /** What `usePagedRequest` gives. */
  list: Pick<ReturnType<typeof usePagedRequest>, 'isLoadingMore' | 'hasMoreFailed' | 'hasMore' | 'loadMore'>;
  /** The text of a button that loads the next page. Without it there is none. */
  moreLabel?: string;
}

/** What stands below the items of a list: the loading of its next page, or the way on after a failed one. */
export function ListEnd({list, moreLabel}: ListEndProps) {
  if (list.isLoadingMore) {
    return (
      <View style={styles.end}>
        <LottieAnimation />
      </View>
    );
  }
  if (list.hasMoreFailed) {
    return (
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
    );
  }
  return moreLabel && list.hasMore ? <VMLoadMoreBtn description={moreLabel} onPress={list.loadMore} /> : null;
}

const styles = StyleSheet.create({
  end: {height: 60, alignItems: 'center', justifyContent: 'center', marginTop: SMALL_SIZE},
});
