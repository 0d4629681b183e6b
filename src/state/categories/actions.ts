import type {CatalogCategory} from '@/models/catalogue';
import type {Id} from '@/models/common';

import * as types from './types';

export const getCategoriesListStart = () => ({type: types.GET_CATEGORIES_LIST_START});
export const getCategoriesListSucess = (payload: CatalogCategory[]) => ({
  type: types.GET_CATEGORIES_LIST_SUCESS,
  payload,
});
export const getCategoriesListFail = () => ({type: types.GET_CATEGORIES_LIST_FAIL});

export const getSubCategoriesListStart = (payload: Id) => ({
  type: types.GET_SUBCATEGORIES_LIST_START,
  payload,
});
export const getSubCategoriesListSucess = (payload: CatalogCategory) => ({
  type: types.GET_SUBCATEGORIES_LIST_SUCESS,
  payload,
});
export const getSubCategoriesListFail = () => ({type: types.GET_SUBCATEGORIES_LIST_FAIL});
export const removeSubCategoriesForUrl = (payload: Id) => ({
  type: types.REMOVE_SUBCATEGORIES_LIST_FOR_URL,
  payload,
});
