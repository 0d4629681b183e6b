/*
 * Names the actions for loading the categories and the pages of single categories, and types the
 * state kept for both. Each of the two loads has a start, a success and a fail action; the sagas
 * in `workflow.ts` run on the start ones.
 */
import type {CatalogCategory} from '@/models/catalogue';

export const GET_CATEGORIES_LIST_START = 'GET_CATEGORIES_LIST_START' as const;
export const GET_CATEGORIES_LIST_SUCESS = 'GET_CATEGORIES_LIST_SUCESS' as const;
export const GET_CATEGORIES_LIST_FAIL = 'GET_CATEGORIES_LIST_FAIL' as const;
export const GET_SUBCATEGORIES_LIST_START = 'GET_SUBCATEGORIES_LIST_START' as const;
export const GET_SUBCATEGORIES_LIST_SUCESS = 'GET_SUBCATEGORIES_LIST_SUCESS' as const;
export const GET_SUBCATEGORIES_LIST_FAIL = 'GET_SUBCATEGORIES_LIST_FAIL' as const;
/**
 * Stands alone: no request belongs to it, so it has no success or fail counterpart.
 */
export const REMOVE_SUBCATEGORIES_LIST_FOR_URL = 'REMOVE_SUBCATEGORIES_LIST_FOR_URL' as const;

export type ProductsCategories = {categoriesList: CatalogCategory[]; categoriesLoading: boolean};

/** The category pages of the open screens, one for each `url_key`. */
export type ProductsSubCategories = {categories: CatalogCategory[]; isLoading: boolean};
