import { AppRegistry } from 'react-native';
import { registerProviders } from '@/booking-form/registerProviders';
import { InsuranceBookingProductProvider } from '@/insurance/booking-provider/InsuranceBookingProductProvider';
import { InsuranceRoot } from '@/insurance/root/InsuranceRoot';

registerProviders({ products: { INSURANCE: () => InsuranceBookingProductProvider } });

AppRegistry.registerComponent('INSURANCE', () => InsuranceRoot);
