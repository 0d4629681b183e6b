import {countedPage} from '@/features/requests/countedPage';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {Id, ItemsPage} from '@/models/common';
import type {RepairRequestBody, RepairServiceItem, RepairServiceRequest} from '@/models/orders';

/**
 * The common prefix of the keys below, for requesting all of these lists again after a new repair request.
 */
export const repairsKey = ['repairs'];
export const repairListKey = (type: 'eligible' | 'initiated') => [...repairsKey, type];
export const repairKey = (id: Id) => [...repairsKey, 'request', id];

const PAGE_SIZE = 10;

async function loadPage<Item>(path: string, page: number) {
  const params = {page_no: page, items_per_page: PAGE_SIZE};
  const {data} = await orvikAxiosInstance.get<ItemsPage<Item>>(path, {params});
  return countedPage(data.data.items, data.data.metadata);
}

/** Bought products that can be repaired. */
export const loadRepairablePage = (page: number) => loadPage<RepairServiceItem>('service/eligible', page);

/** Repair requests, the latest first. */
export const loadRepairsPage = (page: number) => loadPage<RepairServiceRequest>('service/requests', page);

export async function loadRepair(id: Id) {
  const path = pathOf`service/requests/${id}`;
  const {data} = await orvikAxiosInstance.get<{data: {item: RepairServiceRequest}}>(path);
  return data.data.item;
}

export const sendRepair = (body: RepairRequestBody) => orvikAxiosInstance.post('service/requests', body);
