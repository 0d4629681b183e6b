import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {isConsultant} from '@/features/stores/favoriteStore/accountFavorite';
import {keepFavoriteStore} from '@/features/stores/favoriteStore/favoriteStoreOnDevice';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getAuthInfoState, getStoresInfoState} from '@/state/selectors';

/** Without a favourite store the one of the customer's account becomes it. Consultants' accounts name theirs by ERP id. */
export function useStoreOfAccount() {
  const {favoriteStore, setFavoriteStore} = useGeneralState();
  const customer = useSelector(getAuthInfoState)?.customer;
  const stores = useSelector(getStoresInfoState);
  const storeId = customer?.store_id;
  const own =
    favoriteStore || !storeId
      ? undefined
      : stores.find(({id, erp_id}) => String(isConsultant(customer) ? erp_id : id) === String(storeId));

  useEffect(() => {
    if (own) {
      const chosen = {storeId: own.id, storeName: own.name};
      setFavoriteStore(chosen);
      keepFavoriteStore(chosen);
    }
  }, [own, setFavoriteStore]);
}
