import type { Promotion } from './promotions';

interface PromoProduct {
  id: string;
  label: string;
  /** What the sign of its category says. */
  category?: string;
}

/** The products that promotions are for. Some have a category of their own. */
export const promoProducts: PromoProduct[] = [
  { id: 'flight', label: 'Flights', category: 'Flights' },
  { id: 'hotel', label: 'Hotels', category: 'Hotels & Villas' },
  { id: 'experience', label: 'Things to Do', category: 'Things to Do' },
  { id: 'train', label: 'Trains', category: 'Trains' },
  { id: 'airport-transfer', label: 'Airport Transfer', category: 'Airport Transfer' },
  { id: 'bus-travel', label: 'Buses' },
  { id: 'car-rental', label: 'Car Rental' },
  { id: 'cruise', label: 'Cruises' },
  { id: 'insurance', label: 'Insurance' },
  { id: 'gift-voucher', label: 'Gift Vouchers' },
];

export const iconOf = (product: string) => `/host/pictures/products/${product}.svg`;

/** A promotion as lists show it. */
export const toListItem = ({
  title: _title,
  product: _product,
  region: _region,
  ...item
}: Promotion) => item;
