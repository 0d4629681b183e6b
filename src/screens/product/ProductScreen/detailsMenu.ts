import type {MenuSection} from '@/features/menus/VMMenuItems/menu';
import {ScreenRoutes} from '@/navigation/routes';

export const detailsRoutes = {
  Descriere: ScreenRoutes.ProductDescription,
  Specificatii: ScreenRoutes.ProductSpecifications,
  Compara: ScreenRoutes.CompareScreen,
} as const;

export type DetailsEntry = {description: keyof typeof detailsRoutes; hasArrow: true};

export const detailsMenu: MenuSection<DetailsEntry>[] = [
  {
    children: (Object.keys(detailsRoutes) as DetailsEntry['description'][]).map(description => ({
      description,
      hasArrow: true,
    })),
  },
];
