import type {LayeredNavigationFilter, LayeredNavigationGroup} from './catalogue';

/** A filter option as the filter screens hold it. */
export type FilterOption = LayeredNavigationFilter & {
  categoryAttributeCode?: string; // attribute_code of the group in which the shopper ticked the option
  isFavoriteStore?: boolean; // marks the shopper's favourite store, where it isn't found by its name
};
export type FilterGroup = Omit<LayeredNavigationGroup, 'filters'> & {filters: FilterOption[]};

/** The filter part of a listing request. */
export type FiltersData = {
  data: string; // "filter=brand:x_y&min_price=100&max_price=500"; empty = no filters
  priceFilterLength: number; // chosen price options
};
