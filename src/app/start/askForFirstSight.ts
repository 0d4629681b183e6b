import {askForBannersAhead} from '@/screens/home/HomeScreen/bannersRequest';
import {getCategoriesListStart} from '@/state/categories/actions';
import {store} from '@/state/store';

/**
 * Asks for what the home screen shows first before anything is drawn: it would ask only once the customer and the
 * campaign are known, and draw placeholders until then.
 */
export function askForFirstSight() {
  store.dispatch(getCategoriesListStart());
  askForBannersAhead();
}
