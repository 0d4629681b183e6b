/*
 * Offers values that many screens share through one context, whatever their source. The favourite
 * store, the countries and the footprint results live in the state of the provider and are lost
 * when it unmounts. The customer of the consultant mode and the Adyen result are read from the
 * Redux store, and their setters dispatch actions, so components use both kinds in the same way.
 */
import {createContext, use, useState, type ReactNode} from 'react';
import {useSelector} from 'react-redux';

import type {Country} from '@/models/content';

import {setConsultantModeCustomer} from '../addresses/actions';
import type {ConsultantModeCustomer} from '../addresses/types';
import {setAdyenResultData} from '../cart/actions';
import type {AdyenResultData} from '../cart/types';
import type {RootState} from '../rootReducer';
import {getAuthInfoState, getConsultantModeCustomer} from '../selectors';
import {useAppDispatch} from '../storeHooks';

export type FavoriteStore = {storeId: number; storeName: string};

export type GeneralState = {
  favoriteStore: FavoriteStore | null;
  setFavoriteStore: (store: FavoriteStore | null) => void;
  countries: Country[] | null;
  setCountries: (countries: Country[] | null) => void;
  /**
   * Typed as unknown, so a reader has to check the form before using it.
   */
  footPrintsResults: unknown;
  setFootPrintsResults: (results: unknown) => void;
  consultantModeCustomer: ConsultantModeCustomer | null;
  setConsultantModeCustomer: (customer: ConsultantModeCustomer | null) => void;
  adyenResultData: AdyenResultData | null;
  setAdyenResultData: (result: AdyenResultData | null) => void;
};

/**
 * Stands in for the setters where no provider is present: calls are dropped and the values stay
 * null.
 */
const ignore = () => {};

export const GeneralStateContext = createContext<GeneralState>({
  favoriteStore: null,
  setFavoriteStore: ignore,
  countries: null,
  setCountries: ignore,
  footPrintsResults: null,
  setFootPrintsResults: ignore,
  consultantModeCustomer: null,
  setConsultantModeCustomer: ignore,
  adyenResultData: null,
  setAdyenResultData: ignore,
});

/** Shared values that need no sagas. Values that are reset on sign-out are in the Redux store. */
export function GeneralStateProvider({children}: {children: ReactNode}) {
  const [favoriteStore, setFavoriteStore] = useState<FavoriteStore | null>(null);
  // Null means that no countries have been set yet, which differs from an empty list.
  const [countries, setCountries] = useState<Country[] | null>(null);
  // React calls a function passed to a state setter as an updater, so the results must be data and
  // not a function.
  const [footPrintsResults, setFootPrintsResults] = useState<unknown>(null);
  const dispatch = useAppDispatch();
  const adyenResultData = useSelector((state: RootState) => state.cartInfo.adyenResultData);
  // `void` drops the dispatched action that `dispatch` returns, so that callers get nothing back,
  // as with the other setters.
  const showResult = (result: AdyenResultData | null) => void dispatch(setAdyenResultData(result));
  const consultantModeCustomer = useSelector(getConsultantModeCustomer);
  // Named differently from the action creator it calls, which would otherwise be shadowed in here;
  // the context still offers it as `setConsultantModeCustomer`.
  const showClient = (client: ConsultantModeCustomer | null) =>
    void dispatch(setConsultantModeCustomer(client));

  // The value is a new object on each render, so a change of one field renders all components that
  // use the context, whichever fields they read.
  return (
    <GeneralStateContext
      value={{
        favoriteStore,
        setFavoriteStore,
        countries,
        setCountries,
        footPrintsResults,
        setFootPrintsResults,
        consultantModeCustomer,
        setConsultantModeCustomer: showClient,
        adyenResultData,
        setAdyenResultData: showResult,
      }}
    >
      {children}
    </GeneralStateContext>
  );
}

/** Without the countries, for which components use the context directly. */
export const useGeneralState = (): Omit<GeneralState, 'countries' | 'setCountries'> =>
  use(GeneralStateContext);

/**
 * Reads the Redux store and not the context above, so it works without this provider. The
 * comparison is strict: null alone means that no user is present.
 */
export const useIsUserPresent = () => useSelector(getAuthInfoState) !== null;
