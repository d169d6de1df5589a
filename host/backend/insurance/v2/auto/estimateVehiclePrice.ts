/*
 * Answers with the estimated price of a vehicle in rupiah. An estimate that is zero or absent
 * gives 404 instead.
 */
import { sample } from '@host/sample';
import type { Vehicle } from '@/insurance/auto/autoFormActions';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import { estimate } from '../../vehicles';

interface EstimateVehiclePrice {
  data: Vehicle;
  answer: { vehiclePrice: CurrencyValue };
}

export default sample<EstimateVehiclePrice>(({ data }) => {
  const amount = estimate(data);
  return amount ? { vehiclePrice: { amount, currency: 'IDR' } } : 404;
});
