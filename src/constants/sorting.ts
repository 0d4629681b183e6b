/** One row of a sort sheet; its attribute and direction together identify it. */
export type SortingOption = {
  label: string;
  sort_attribute: string;
  sort_direction: 'asc' | 'desc';
};

/** The order that a link asks for: it carries no label. */
export type SortOrder = Pick<SortingOption, 'sort_attribute'> & {sort_direction: string};

/** The order of every listing for which nobody chose another one. */
export const BEST_SELLERS: SortingOption = {
  label: 'Cele mai vandute',
  sort_attribute: 'best_buy',
  sort_direction: 'desc',
};

export const defaultSortingOptions: readonly SortingOption[] = [
  {label: 'Nume', sort_attribute: 'name', sort_direction: 'asc'},
  {label: 'Pret crescator', sort_attribute: 'price', sort_direction: 'asc'},
  {label: 'Pret descrescator', sort_attribute: 'price', sort_direction: 'desc'},
  BEST_SELLERS,
  {label: 'Cel mai mare discount', sort_attribute: 'best_deal', sort_direction: 'desc'},
  {label: 'Numar recenzii', sort_attribute: 'reviews_count', sort_direction: 'desc'},
  {label: 'Relevanta', sort_attribute: 'relevance', sort_direction: 'asc'},
];

/** Orders of a campaign page, by which the page sorts the products it already holds. */
export enum SortingOptionsEnum {
  implicit = 'Implicit',
  ascPrice = 'Cel mai mic pret',
  descDiscount = 'Cea mai mare reducere',
}

// Attribute and direction only tell these rows apart in the sort sheet.
export const promotionsSortingOptions: readonly SortingOption[] = [
  {label: SortingOptionsEnum.implicit, sort_attribute: 'name', sort_direction: 'asc'},
  {label: SortingOptionsEnum.ascPrice, sort_attribute: 'price', sort_direction: 'desc'},
  {label: SortingOptionsEnum.descDiscount, sort_attribute: 'discount', sort_direction: 'desc'},
];

/** `sort_value` is the review status that the row selects. */
export type MyReviewsSortingOption = SortingOption & {sort_value: 0 | 1 | 2};

export const defaultSortingMyReviews: readonly MyReviewsSortingOption[] = [
  {label: 'Recenzii aprobate', sort_attribute: 'approved', sort_direction: 'asc', sort_value: 1},
  {label: 'Recenzii in asteptare', sort_attribute: 'waiting', sort_direction: 'asc', sort_value: 0},
  {label: 'Recenzii respinse', sort_attribute: 'rejected', sort_direction: 'asc', sort_value: 2},
];

/** Review and question lists always ask for descending order. */
type ReviewSortingOption = {label: string; sort_attribute: 'date' | 'upvotes'};

export const reviewSortingOptions: readonly ReviewSortingOption[] = [
  {label: 'Cele mai recente', sort_attribute: 'date'},
  {label: 'Cele mai votate', sort_attribute: 'upvotes'},
];

/** `filter_attribute` is the number of stars, or an empty text for all reviews. */
export type ReviewFilteringOption = {label: string; filter_attribute: number | ''};

export const reviewFilteringOptions: Readonly<Record<number, ReviewFilteringOption>> = {
  0: {label: 'Toate recenziile', filter_attribute: ''},
  1: {label: 'Doar recenziile cu 1 stea', filter_attribute: 1},
  2: {label: 'Doar recenziile cu 2 stele', filter_attribute: 2},
  3: {label: 'Doar recenziile cu 3 stele', filter_attribute: 3},
  4: {label: 'Doar recenziile cu 4 stele', filter_attribute: 4},
  5: {label: 'Doar recenziile cu 5 stele', filter_attribute: 5},
  6: {label: 'Doar recenziile cu 6 stele', filter_attribute: 6},
  7: {label: 'Doar recenziile cu 7 stele', filter_attribute: 7},
};
