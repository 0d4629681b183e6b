import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {BrandCategory, CatalogBrand} from '@/models/catalogue';
import {useAppNavigation} from '@/navigation/routeParams';

import {findBrand, groupBrands, type BrandSection} from './brandSections';

export type OpenBrand = {brandName: string; slug: string; categories: BrandCategory[]};

/** The brands of the catalogue, and the categories of the one that was last opened. */
export function useBrands(selectedBrand: string | undefined) {
  const navigation = useAppNavigation();
  const [sections, setSections] = useState<BrandSection[]>([]);
  const [hasFailed, setHasFailed] = useState(false);
  const [brand, setBrand] = useState<OpenBrand>();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const latestSlug = useRef<string>(undefined);

  const openBrand = async ({name, slug}: CatalogBrand) => {
    latestSlug.current = slug;
    const answer = await orvikAxiosInstance
      .get<{categories?: BrandCategory[]}>(`catalog/brands/${encodeURIComponent(slug)}`)
      .catch(() => undefined);
    const categories = answer?.data.categories;
    // The sheet would rise over whatever the shopper has opened meanwhile.
    if (categories?.length && latestSlug.current === slug && navigation.isFocused()) {
      setBrand({brandName: name, slug, categories});
      setIsSheetOpen(true);
    }
  };

  const receive = useEffectEvent((brands: CatalogBrand[]) => {
    setSections(groupBrands(brands));
    const selected = selectedBrand && findBrand(brands, selectedBrand);
    if (selected) {
      openBrand(selected);
    }
  });
  useEffect(() => {
    orvikAxiosInstance.get<CatalogBrand[]>('catalog/brands').then(
      ({data}) => receive(Array.isArray(data) ? data : []),
      () => setHasFailed(true),
    );
    return () => {
      latestSlug.current = undefined;
    };
  }, []);

  return {
    sections,
    hasFailed,
    brand,
    isSheetOpen,
    openBrand,
    closeSheet: () => setIsSheetOpen(false),
  };
}
