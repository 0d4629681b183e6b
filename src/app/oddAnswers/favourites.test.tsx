/*
 * Hands the favourites screens to drawFromOddAnswers, with an askForMore for Favourites that
 * dispatches the request for the wishlist.
 */
import {ScreenRoutes} from '@/navigation/routes';
import {favouritesScreens} from '@/screens/favourites/favouritesScreens';
import {store} from '@/state/store';
import {getWishlistStart} from '@/state/wishlist/actions';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(favouritesScreens, {
  [ScreenRoutes.Favourites]: {askForMore: () => store.dispatch(getWishlistStart())},
});
