/*
 * Creates one instance of each of ten services and hands them over in a single publishServices
 * call. registerApp runs this before it registers the root component, so that code such as
 * startConsents can reach Services.analyticsService.
 */
import {AuthService} from '@/gateway/services/AuthService';
import {AvailabilityService} from '@/gateway/services/AvailabilityService';
import {LocationService} from '@/gateway/services/LocationService';
import {MyAccountService} from '@/gateway/services/MyAccountService';
import {PermissionsService} from '@/gateway/services/PermissionsService';
import {ReservationService} from '@/gateway/services/ReservationService';
import {ReviewService} from '@/gateway/services/ReviewService';
import {publishServices} from '@/gateway/services/Services';
import {VendorService} from '@/gateway/services/VendorService';
import {VouchersService} from '@/gateway/services/VouchersService';
import {AnalyticsService} from '@/tracking/AnalyticsService';

/**
 * Each call builds new instances. The keys are the names under which callers find a service, and
 * they can differ from the class: VendorService goes under vendorsService.
 */
export function setGlobalServices() {
  publishServices({
    myAccountService: new MyAccountService(),
    authService: new AuthService(),
    reservationService: new ReservationService(),
    reviewService: new ReviewService(),
    availabilityService: new AvailabilityService(),
    analyticsService: new AnalyticsService(),
    locationService: new LocationService(),
    permissionsService: new PermissionsService(),
    vouchersService: new VouchersService(),
    vendorsService: new VendorService(),
  });
}
