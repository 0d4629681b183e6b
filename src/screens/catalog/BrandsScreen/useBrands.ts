/*
 * Loads the brand list, groups it for display and fetches the categories of a brand when it is
 * pressed or named by a link. Both ways go through `openBrand`, which sets the sheet's content and
 * opens it only if the answer is still wanted.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {BrandCategory, CatalogBrand} from '@/models/catalogue';
import {useAppNavigation} from '@/navigation/routeParams';

import {findBrand, groupBrands} from './brandSections';

export type OpenBrand = {brandName: string; slug: string; categories: BrandCategory[]};

const requestBrands = async () => (await orvikAxiosInstance.get<CatalogBrand[]>('catalog/brands')).data;

/** The brands of the catalogue, and the categories of the one that was pressed last. */
export function useBrands(selectedBrand: string | undefined) {
  const navigation = useAppNavigation();
  const {data: brands, isLoading, reload} = useRequest(['brands'], requestBrands, {isPublic: true});
  const [brand, setBrand] = useState<OpenBrand>();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // A ref, so that a pending `openBrand` call sees a later press at once, without a render.
  const pressedSlug = useRef<string>(undefined);

  const openBrand = async ({name, slug}: CatalogBrand) => {
    pressedSlug.current = slug;
    // A failed request becomes undefined and ends like an empty list of categories: the sheet
    // stays as it was.
    const answer = await orvikAxiosInstance
      .get<{categories: BrandCategory[]}>(pathOf`catalog/brands/${slug}`)
      .catch(() => undefined);
    const categories = answer?.data.categories;
    // A sheet lies above all screens, also above one that was opened while the request was pending.
    if (categories?.length && pressedSlug.current === slug && navigation.isFocused()) {
      setBrand({brandName: name, slug, categories});
      setIsSheetOpen(true);
    }
  };

  // The effect depends on this boolean rather than on the array, so a reload that replaces one
  // list with another doesn't open the linked brand again.
  const hasBrands = brands !== undefined;
  const openSelectedBrand = useEffectEvent(() => {
    const selected = selectedBrand && findBrand(brands ?? [], selectedBrand);
    if (selected) {
      void openBrand(selected);
    }
  });
  useEffect(() => {
    if (hasBrands) {
      openSelectedBrand();
    }
  }, [hasBrands]);

  return {
    sections: groupBrands(brands ?? []),
    isLoading,
    reload,
    brand,
    isSheetOpen,
    openBrand,
    // `brand` keeps its value, so the sheet still has its content while it closes.
    closeSheet: () => setIsSheetOpen(false),
  };
}
