import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {useGuestFavorite} from '@/features/products/useGuestFavorite';
import {t} from '@/i18n';
import type {CartLine} from '@/models/cart';
import {getAuthInfoState, getWishlistIdsInfoState} from '@/state/selectors';

import {LineAction} from './LineAction';
import {moveLineToFavourites, moveSavedItemToFavourites} from '../changes/favourites';
import {getProductSKUForResealed} from '../model/lineKinds';

interface FavouriteItemProps {
  /** A line of the cart or, with `fromSaveForLater`, an item that was saved for later. */
  product: CartLine;
  /** The line's position in its list, for analytics. */
  index: number;
  fromSaveForLater?: boolean;
}

/** Moves a line's product to the favourites. Absent when it is there already. */
export function FavouriteItem({product, index, fromSaveForLater = false}: FavouriteItemProps) {
  const askToSignIn = useGuestFavorite();
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  const favourites = useSelector(getWishlistIdsInfoState)?.skus;

  const move = () => {
    if (!isSignedIn) {
      askToSignIn();
    } else if (fromSaveForLater) {
      void moveSavedItemToFavourites(product);
    } else {
      void moveLineToFavourites(product, index);
    }
  };

  return favourites?.includes(getProductSKUForResealed(product)) ? null : (
    <LineAction icon={Icons.HeartCartIcon} testID="Cart/MoveToFavourites" onPress={move}>
      {t('basket:checkout:saveToFavourite')}
    </LineAction>
  );
}
