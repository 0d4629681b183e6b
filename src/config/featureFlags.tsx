/*
 * Holds the remote feature flags in React context and mirrors them in a module variable for code
 * that can't use hooks. The provider owns the state and copies each new set into the mirror after
 * the commit; both ways of asking for a flag end in readFeatureFlag. Before a provider has
 * mounted, the initial flags answer.
 */
import {createContext, use, useLayoutEffect, useState, type PropsWithChildren} from 'react';

import type {FeatureFlags} from '@/models/content';

import {isKeldaEdition} from './buildSettings';

type FeatureFlagName = keyof FeatureFlags;

export const initialFeatureFlags: Readonly<Record<FeatureFlagName, boolean>> = {
  qrCodeBasedOnGuid: true,
  smsVerification: true,
  reviewStore: false,
  resealedCatalog: true,
  oldCart: false,
  addCartButtonPromo: true,
  showVouchersDescription: false,
  animatedPDPHeader: true,
  favoriteStoreInPDP: true,
  canAddNewCard: true,
  abroadDelivery: false,
  footPrintsAI: false,
  useAdyen: isKeldaEdition,
  billingScreen: false,
  buyBackConfig: false,
};

type FeatureFlagsContextValue = {
  featureFlags: FeatureFlags;
  setFeatureFlagsValues: (flags: FeatureFlags) => void;
};

const FeatureFlagsContext = createContext<FeatureFlagsContextValue>({
  featureFlags: initialFeatureFlags,
  // Without a provider above, setting flags does nothing.
  setFeatureFlagsValues: () => undefined,
});

/**
 * One variable for the whole module: it keeps the last set even after the provider has unmounted.
 */
let presentFlags: FeatureFlags = initialFeatureFlags;

/** The current flags, for code outside of components. */
export const isFeatureOn = (name: FeatureFlagName) => readFeatureFlag(presentFlags, name);

type ProviderProps = PropsWithChildren<{initialFlags?: FeatureFlags}>;

export function FeatureFlagsProvider({initialFlags = initialFeatureFlags, children}: ProviderProps) {
  // initialFlags counts on the first render only. The setter replaces the whole set and merges
  // nothing, so a flag left out of the new set turns off.
  const [featureFlags, setFeatureFlagsValues] = useState(initialFlags);
  // Layout effects run before passive ones, so a child's useEffect in the same commit already
  // finds the new flags in the mirror.
  useLayoutEffect(() => {
    presentFlags = featureFlags;
  }, [featureFlags]);
  return <FeatureFlagsContext value={{featureFlags, setFeatureFlagsValues}}>{children}</FeatureFlagsContext>;
}

/** Flags that are missing in the shop's current set are off, whatever their default. */
export function readFeatureFlag(featureFlags: FeatureFlags, name: FeatureFlagName): boolean {
  return Object.hasOwn(initialFeatureFlags, name) ? (featureFlags[name] ?? false) : false;
}

export function useFeatureFlag() {
  const {featureFlags, setFeatureFlagsValues} = use(FeatureFlagsContext);
  return {
    featureFlags,
    setFeatureFlagsValues,
    getFeatureFlagValue: (name: FeatureFlagName) => readFeatureFlag(featureFlags, name),
  };
}
