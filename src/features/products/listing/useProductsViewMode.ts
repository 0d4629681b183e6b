import {useSelector} from 'react-redux';

import {deviceStorage} from '@/platform/storage';
import {setProductsViewMode} from '@/state/general/actions';
import {getProductsViewMode} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/** Whether listings are grids or lists, which the device remembers. The list mounts anew after `onSwitch`. */
export function useProductsViewMode(onSwitch?: () => void) {
  const dispatch = useAppDispatch();
  const isGrid = useSelector(getProductsViewMode);
  return {
    isGrid,
    switchView: () => {
      deviceStorage
        .setItem('productsViewMode', JSON.stringify(!isGrid))
        .then(() => {
          onSwitch?.();
          dispatch(setProductsViewMode(!isGrid));
        })
        .catch(() => undefined);
    },
  };
}
