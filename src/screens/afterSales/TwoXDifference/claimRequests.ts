/*
 * Holds the requests for claims and the keys under which their answers are kept. The keys share
 * one first part and differ after it, so each kind of data can be refreshed by itself. Both page
 * loaders return items and isLast, the form that usePagedRequest is given.
 */
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {PageMeta} from '@/models/common';
import type {
  TwoXDifferenceClaim,
  TwoXDifferenceItem,
  TwoXDifferenceOrder,
  TwoXDifferenceRequest,
} from '@/models/orders';

const claimsKey = ['claims'];
export const eligibleOrdersKey = [...claimsKey, 'orders'];
export const orderItemsKey = ({id, source}: TwoXDifferenceOrder) => [...claimsKey, 'items', source, id];
export const sentClaimsKey = [...claimsKey, 'sent'];
export const knownClaimsKey = [...claimsKey, 'known'];
/**
 * The sku is part of the key, so sending a claim for one product is kept apart from the others of
 * the same order.
 */
export const sendingKey = ({id, source}: TwoXDifferenceOrder, sku: string) => [
  ...claimsKey,
  'send',
  source,
  id,
  sku,
];

const ORDERS = 'oms/orders/difference';

/** Orders with products of which the customer can claim the difference to a lower price. */
export async function loadEligibleOrdersPage(page: number) {
  const {data} = await orvikAxiosInstance.get<{orders: TwoXDifferenceOrder[]; meta: PageMeta}>(ORDERS, {
    params: {page_no: page},
  });
  // The answers don't say which page they are.
  return {items: data.orders, isLast: page >= data.meta.total_pages};
}

/** The claims that were sent, the latest first. */
export async function loadSentClaimsPage(page: number) {
  const {data} = await orvikAxiosInstance.get<{requests: TwoXDifferenceRequest[]; meta: PageMeta}>(
    `${ORDERS}/requests`,
    {params: {page_no: page}},
  );
  // With 3 pages, page 2 gives false and page 3 gives true. A total of 0 makes page 1 the last.
  return {items: data.requests, isLast: page >= data.meta.total_pages};
}

export async function loadOrderItems({id, source}: TwoXDifferenceOrder) {
  const {data} = await orvikAxiosInstance.get<{data: {data: {items: TwoXDifferenceItem[]}}}>(
    pathOf`oms/orders/difference/${id}/items`,
    {params: {source}},
  );
  // The first data is the response body from axios; the other two are levels inside that body.
  return data.data.data.items;
}

export const sendClaim = (claim: TwoXDifferenceClaim) => orvikAxiosInstance.post(ORDERS, claim);
