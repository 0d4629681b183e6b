import {createContext, use, useState, type ReactNode} from 'react';
import {useSelector} from 'react-redux';

import type {Id} from '@/models/common';
import type {Country} from '@/models/content';

import {setAdyenResultData} from '../cart/actions';
import type {AdyenResultData} from '../cart/types';
import type {RootState} from '../rootReducer';
import {getAuthInfoState} from '../selectors';
import {useAppDispatch} from '../storeHooks';

export type FavoriteStore = {storeId: number; storeName: string};

/** The client that a store consultant or a phone-sales agent acts for. */
export type ConsultantModeCustomer = {
  isGuest: boolean;
  phone: string;
  email: string;
  customerId: Id | null;
};

export type GeneralState = {
  favoriteStore: FavoriteStore | null;
  setFavoriteStore: (store: FavoriteStore | null) => void;
  countries: Country[] | null;
  setCountries: (countries: Country[] | null) => void;
  footPrintsResults: unknown;
  setFootPrintsResults: (results: unknown) => void;
  consultantModeCustomer: ConsultantModeCustomer | null;
  setConsultantModeCustomer: (customer: ConsultantModeCustomer | null) => void;
  adyenResultData: AdyenResultData | null;
  setAdyenResultData: (result: AdyenResultData | null) => void;
};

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

/**
 * Values that many screens share and that need neither actions nor workflows. Of these, only the client whom a
 * consultant acts for goes when somebody signs in or out.
 */
export function GeneralStateProvider({children}: {children: ReactNode}) {
  const [favoriteStore, setFavoriteStore] = useState<FavoriteStore | null>(null);
  const [countries, setCountries] = useState<Country[] | null>(null);
  const [footPrintsResults, setFootPrintsResults] = useState<unknown>(null);
  const [consultantModeCustomer, setConsultantModeCustomer] = useState<ConsultantModeCustomer | null>(null);
  const dispatch = useAppDispatch();
  // In the store, where the next order and a sign-out forget it.
  const adyenResultData = useSelector((state: RootState) => state.cartInfo.adyenResultData);
  const showResult = (result: AdyenResultData | null) => void dispatch(setAdyenResultData(result));

  const customerId = useSelector(getAuthInfoState)?.customer?.id;
  const [consultantId, setConsultantId] = useState(customerId);
  if (consultantId !== customerId) {
    setConsultantId(customerId);
    setConsultantModeCustomer(null);
  }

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
        setConsultantModeCustomer,
        adyenResultData,
        setAdyenResultData: showResult,
      }}
    >
      {children}
    </GeneralStateContext>
  );
}

/** The countries are read from the context itself. */
export const useGeneralState = (): Omit<GeneralState, 'countries' | 'setCountries'> =>
  use(GeneralStateContext);

export const useIsUserPresent = () => useSelector(getAuthInfoState) !== null;
