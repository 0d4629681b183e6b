import type {CatalogCategory} from '@/models/catalogue';
import type {Id} from '@/models/common';

import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {ProductsCategories, ProductsSubCategories} from './types';

type CategoriesAction = ActionOf<typeof actions>;

const noCategories: ProductsCategories = {categoriesList: [], categoriesLoading: false};

export function productsCategoriesReducer(
  state = noCategories,
  action: CategoriesAction,
): ProductsCategories {
  switch (action.type) {
    case types.GET_CATEGORIES_LIST_START:
      return {...state, categoriesLoading: true};
    case types.GET_CATEGORIES_LIST_SUCESS:
      return {categoriesList: action.payload, categoriesLoading: false};
    case types.GET_CATEGORIES_LIST_FAIL:
      return noCategories;
    default:
      return state;
  }
}

const noSubCategories: ProductsSubCategories = {categories: [], isLoading: false};

const without = (categories: CatalogCategory[], key: Id) =>
  categories.filter(category => String(category.url_key) !== String(key));

export function productsSubCategoriesReducer(
  state = noSubCategories,
  action: CategoriesAction,
): ProductsSubCategories {
  switch (action.type) {
    case types.GET_SUBCATEGORIES_LIST_START:
      return {...state, isLoading: true};
    case types.GET_SUBCATEGORIES_LIST_SUCESS:
      return {
        categories: [...without(state.categories, action.payload.url_key), action.payload],
        isLoading: false,
      };
    case types.REMOVE_SUBCATEGORIES_LIST_FOR_URL:
      return {...state, categories: without(state.categories, action.payload)};
    case types.GET_SUBCATEGORIES_LIST_FAIL:
      return noSubCategories;
    default:
      return state;
  }
}
