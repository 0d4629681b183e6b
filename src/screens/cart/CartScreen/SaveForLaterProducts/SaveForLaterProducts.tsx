/*
 * Lists the items saved for later from the store's cart state, one SavedItem for each, or a card
 * saying that there are none. It loads nothing itself and follows the store.
 */
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {CardFrame} from '@/components/Card/CardFrame';
import {t} from '@/i18n';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {SavedItem} from './SavedItem';

/** The saved items. Below an empty cart they are shown only once they have loaded. */
export function SaveForLaterProducts({isCartEmpty}: {isCartEmpty: boolean}) {
  const items = useSelector(getCartInfoState).saveForLaterProducts?.data?.items;
  // Only a missing list is hidden here. A loaded list of [] below an empty cart still gets its
  // title and the card, and below a cart with goods a missing list looks the same as an empty one.
  if (!items && isCartEmpty) {
    return null;
  }
  return (
    <View style={styles.list}>
      <Text variant="title" accessibilityRole="header">
        {t('saveProductForLater:title')}
      </Text>
      {items?.map((item, position) => (
        <SavedItem key={item.id} item={item} index={position} />
      ))}
      {!items?.length && (
        <CardFrame style={styles.empty}>
          <Text variant="body" style={styles.emptyText}>
            {t('saveProductForLater:noProducts')}
          </Text>
        </CardFrame>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {gap: DEFAULT_SIZE, paddingHorizontal: DEFAULT_SIZE},
  empty: {padding: MEDIUM_SIZE},
  emptyText: {textAlign: 'center'},
});
