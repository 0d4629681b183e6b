import {Services} from '@/gateway/services/Services';
import {hasMap} from '@/platform/map';

import {StoresAndroidIos} from './StoresAndroidIos';
import {StoresList} from './StoresList';

/** The retailer's stores: on a map, or as a list on devices that have none. */
export const StoresWrapper = () =>
  Services.availabilityService.hasHuaweiServices || !hasMap ? <StoresList /> : <StoresAndroidIos />;
