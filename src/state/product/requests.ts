/*
 * Sends the product requests and returns the axios responses, so callers find the body in the data
 * member. Skus go through pathOf, which encodes them: A/1 becomes A%2F1.
 */
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';

import type {ProductAnswer, QuestionsAnswer, RecommendationsAnswer, ReviewTypes} from './types';

export const retrieveProductInfo = (sku: string) =>
  orvikAxiosInstance.get<ProductAnswer>(pathOf`/catalog/product/${sku}`);

/**
 * Asks for the newest questions first.
 */
export const retrieveProductQuestions = (sku: string) =>
  orvikAxiosInstance.get<QuestionsAnswer>(
    pathOf`/review/questions/?productSku=${sku}&sortBy=date&orderBy=desc`,
  );

/**
 * The body has a data member of its own, so the lists are in the response's data.data.
 */
export const retrieveOtherProductsInfo = (sku: string) =>
  orvikAxiosInstance.get<RecommendationsAnswer>(pathOf`/v2/recommendations/${sku}`);

export const getReviewTypesCall = () => orvikAxiosInstance.get<ReviewTypes>('/review/review_types');
