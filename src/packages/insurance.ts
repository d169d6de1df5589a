import { AppRegistry } from 'react-native';
import { registerProviders } from '@/booking-form/registerProviders';
import { addOnProviders } from '@/insurance/add-ons/addOnProviders';
import { InsuranceBookingProductProvider } from '@/insurance/booking-provider/InsuranceBookingProductProvider';
import { InsuranceRoot } from '@/insurance/root/InsuranceRoot';

registerProviders({
  products: { INSURANCE: () => InsuranceBookingProductProvider },
  addOns: addOnProviders,
});

AppRegistry.registerComponent('INSURANCE', () => InsuranceRoot);
