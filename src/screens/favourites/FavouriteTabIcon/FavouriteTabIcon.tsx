/*
 * Draws the tab's icon with the total number of favourites from the store, or 0 while none are
 * loaded.
 */
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {BadgedTabIcon} from '@/components/BadgedTabIcon/BadgedTabIcon';
import {getWishlistInfoState} from '@/state/selectors';

export function FavouriteTabIcon({focused}: {focused: boolean}) {
  const count = useSelector(getWishlistInfoState)?.metadata?.total_items ?? 0;
  return <BadgedTabIcon icon={Icons.Favorite} count={count} focused={focused} />;
}
