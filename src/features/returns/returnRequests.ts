import {countedPage} from '@/features/requests/countedPage';
import {Services} from '@/gateway/services/Services';
import type {Id} from '@/models/common';
import type {ReturnRequestBody} from '@/models/orders';

/** The common prefix of the keys below, for requesting all of these lists again after a new return. */
export const returnsKey = ['returns'];
export const eligibleKey = [...returnsKey, 'eligible'];
export const requestsKey = [...returnsKey, 'requests'];
export const returnCaseKey = (requestId: Id) => [...returnsKey, 'case', requestId];
export const sendingKey = (itemId: Id) => [...returnsKey, 'send', itemId];

/** Bought products that can be returned. */
export async function loadEligiblePage(page: number) {
  const {data} = await Services.myAccountService.getReturnProducts({params: {page_no: page}});
  return countedPage(data.data.items, data.data.metadata);
}

/** Return requests, the latest first. */
export async function loadRequestsPage(page: number) {
  const {data} = await Services.myAccountService.getInitiateRequests({params: {page_no: page}});
  return countedPage(data.data.items, data.data.metadata);
}

export const loadReturnCase = async (requestId: Id) =>
  (await Services.myAccountService.getInitiateRequestDetails(requestId)).data.data.case;

export const sendReturn = (body: ReturnRequestBody) => Services.myAccountService.addReturnRequest(body);
