import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';

import type {ProductAnswer, QuestionsAnswer, RecommendationsAnswer, ReviewTypes} from './types';

export const retrieveProductInfo = (sku: string) =>
  orvikAxiosInstance.get<ProductAnswer>(`/catalog/product/${encodeURIComponent(sku)}`);

export const retrieveProductQuestions = (sku: string) =>
  orvikAxiosInstance.get<QuestionsAnswer>(
    `/review/questions/?productSku=${encodeURIComponent(sku)}&sortBy=date&orderBy=desc`,
  );

export const retrieveOtherProductsInfo = (sku: string) =>
  orvikAxiosInstance.get<RecommendationsAnswer>(`/v2/recommendations/${encodeURIComponent(sku)}`);

export const getReviewTypesCall = () => orvikAxiosInstance.get<ReviewTypes>('/review/review_types');
