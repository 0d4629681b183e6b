/*
 * Reports what users do apart from products and the cart: promotions, screens, sign-in, sorting,
 * filters and search. Each function gives reportEvent an event name, the common parameters and a
 * function that builds the parameters of that event. The values come from the arguments almost
 * unchanged, and an optional field that is missing stays undefined.
 */
import type {Id} from '@/models/common';

import type {CommonEventParams} from './commonEventParams';
import {FirebaseEvent} from './eventNames';
import {reportEvent} from './reportEvent';

type TrackedPromotion = {id?: Id; name?: string; slug?: string};

export type FilterInteraction = {
  type: 'filter_apply' | 'filter_clear';
  /** Code of the filter group. */
  category?: string;
  /** Values of this action. */
  selectedFilters?: unknown;
  /** Groups and values selected after it. */
  allFiltersSelectedCategories?: unknown;
  allFiltersSelectedValues?: unknown;
};

export type SearchTrackingOptions = {
  searchTerm?: string;
  noOfReturnedResults?: number;
  /** The kind of search, such as "free_text" or "suggested_terms". */
  searchType?: string;
};

/**
 * Shared by the view and the selection of a promotion, so both events describe it alike. The slug
 * is reported as creative_slot.
 */
const describePromotion = ({id, name, slug}: TrackedPromotion) => ({
  promotion_id: id,
  promotion_name: name,
  creative_slot: slug,
});

export const setFirebaseSelectPromotion = (promotion: TrackedPromotion, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.selectPromotion, common, () => describePromotion(promotion));

export const setFirebaseViewPromotion = (promotion: TrackedPromotion, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.viewPromotion, common, () => describePromotion(promotion));

export const setFirebaseScreenView = (screenName: string, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.screenView, common, () => ({screen_name: screenName}));

/**
 * The caller chooses the number, which is sent as it is.
 */
export const setFirebaseEmailSignUp = (value: number, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.emailSignup, common, () => ({email_signup: value}));

/**
 * logins is a fixed 1, so adding it up over the events gives their number. Sign-ups do the same
 * with registrations.
 */
export const setFirebaseLogin = (method: 'email' | 'biometric', common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.login, common, () => ({method, logins: 1}));

export const setFirebaseSignUp = (method: 'email', common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.sign_up, common, () => ({method, registrations: 1}));

/**
 * Sorting and filtering use the same two interaction fields, and interaction_type tells them
 * apart.
 */
export const setFirebaseSortInteractions = (sortOption: {label: string}, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.sortInteractions, common, () => ({
    interaction_type: 'sort',
    interaction_description: sortOption.label,
  }));

/**
 * The description tells applying from clearing. The selected values have no fixed type and are
 * passed on unchanged, so the caller decides their shape.
 */
export const setFirebaseFilterInteractions = (interaction: FilterInteraction, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.filterInteractions, common, () => ({
    interaction_type: 'filter',
    interaction_description: interaction.type,
    filter_category: interaction.category,
    filter_value: interaction.selectedFilters,
    all_filters_categories: interaction.allFiltersSelectedCategories,
    all_filters_values: interaction.allFiltersSelectedValues,
  }));

export const setFirebaseSearchOpen = (description: string, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.searchOpen, common, () => ({interaction_description: description}));

/**
 * The term is put in lower case, so "TV" and "tv" are reported alike. The other fields stay as
 * given.
 */
export const setFirebaseViewSearchResults = (options: SearchTrackingOptions, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.viewSearchResults, common, () => ({
    search_term: options.searchTerm?.toLowerCase(),
    no_of_returned_results: options.noOfReturnedResults,
    search_type: options.searchType,
  }));
