import { createFetcherMiddleware } from '@/platform/requests/createFetcherMiddleware';
import { AppServiceBase } from '@/shared/services/AppServiceBase';
import { TripService } from '@/shared/services/clients/TripService';

export class InsuranceService extends AppServiceBase {
  getDomainName() {
    return 'insurance';
  }
}

export class FlightDiscoveryService extends AppServiceBase {
  getDomainName() {
    return 'discovery_fpr';
  }
}

export class PaymentService extends AppServiceBase {
  getDomainName() {
    return 'payment';
  }
}

/** An insurer may take long to accept a booking. */
const BOOKING_TIMEOUT = 120_000;

export class InsuranceStdBookingService extends TripService {
  _getConfig(...request: Parameters<TripService['_getConfig']>) {
    return { ...super._getConfig(...request), timeout: BOOKING_TIMEOUT };
  }
}

/** The clients that the store of insurance offers beside those of every store. */
export const insuranceMiddlewares = [
  createFetcherMiddleware({
    insuranceService: (name) => new InsuranceService(name),
    flightService: (name) => new FlightDiscoveryService(name),
    paymentService: (name) => new PaymentService(name),
    stdBookingService: (name) => new InsuranceStdBookingService(name),
  }),
];
