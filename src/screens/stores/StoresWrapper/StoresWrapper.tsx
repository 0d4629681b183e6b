import {Services} from '@/gateway/services/Services';

import {StoresAndroidIos} from './StoresAndroidIos';
import {StoresList} from './StoresList';

/** The retailer's stores: on a map, or as a list on devices without Google's services. */
export const StoresWrapper = () =>
  Services.availabilityService.hasHuaweiServices ? <StoresList /> : <StoresAndroidIos />;
