/*
 * Keeps the app's service objects in one registry that other code can import. The services are
 * imported as types only, so loading this module loads none of their classes. `Services` starts as
 * an empty object, and until `publishServices` has run its fields are undefined, although the type
 * says otherwise.
 */
import type {AuthService} from './AuthService';
import type {AvailabilityService} from './AvailabilityService';
import type {LocationService} from './LocationService';
import type {MyAccountService} from './MyAccountService';
import type {PermissionsService} from './PermissionsService';
import type {ReservationService} from './ReservationService';
import type {ReviewService} from './ReviewService';
import type {VendorService} from './VendorService';
import type {VouchersService} from './VouchersService';

/** The part of `tracking/AnalyticsService` that callers of the registry use. This folder can't import the class. */
export interface AnalyticsSender {
  logEvent(name: string, params?: Record<string, unknown>): void;
  logPurchase(params: Record<string, unknown>): void;
  enableAnalytics(granted: boolean): Promise<void>;
}

/**
 * A service added here must also be passed to `publishServices`, or the call no longer compiles.
 */
export type ServiceRegistry = {
  myAccountService: MyAccountService;
  authService: AuthService;
  reservationService: ReservationService;
  reviewService: ReviewService;
  availabilityService: AvailabilityService;
  analyticsService: AnalyticsSender;
  locationService: LocationService;
  permissionsService: PermissionsService;
  vouchersService: VouchersService;
  vendorsService: VendorService;
};

/** The long-lived service objects. Filled once, before the first render. */
export const Services = {} as ServiceRegistry;

/**
 * Copies into the existing object instead of replacing it, so modules that imported `Services`
 * earlier see the entries too.
 */
export function publishServices(services: ServiceRegistry) {
  Object.assign(Services, services);
}
