import {countedPage} from '@/features/requests/countedPage';
import {useChange} from '@/features/requests/useChange';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {Id} from '@/models/common';
import type {CustomerDeviceLogin, DeviceLoginsPage} from '@/models/customer';

const PATH = 'customer-management/customer/device-logins';
const PAGE_SIZE = 10;
const devicesKey = ['devices'];

async function loadDevices(page: number) {
  const params = {page_no: page, items_per_page: PAGE_SIZE};
  const {data} = (await orvikAxiosInstance.get<DeviceLoginsPage>(PATH, {params})).data;
  return countedPage(data.customer_device_logins, data.metadata);
}

const signOutDevice = (id: Id) =>
  orvikAxiosInstance.delete(pathOf`customer-management/customer/device-logins/${id}`);

/** Null if the device is still on one of the pages. */
async function findSignedOut(id: Id): Promise<true | null> {
  for (let page = 1; ; page += 1) {
    const {items, isLast} = await loadDevices(page);
    if (items.some(device => device.id === id)) {
      return null;
    }
    if (isLast || items.length === 0) {
      return true;
    }
  }
}

export function useDevices() {
  const list = usePagedRequest<CustomerDeviceLogin>(devicesKey, loadDevices, {idOf: ({id}) => id});
  // Reloads the whole list, because the devices of the later pages have moved up by one.
  const {send, isBusy, busyWith} = useChange(signOutDevice, {
    refreshes: [devicesKey],
    findAnswer: findSignedOut,
  });
  const current = list.items?.find(({is_current}) => is_current);
  return {
    list,
    /** The device that runs this app. */
    current,
    others: list.items?.filter(({id}) => id !== current?.id),
    signOut: send,
    isSigningOut: isBusy,
    busyWith,
  };
}
