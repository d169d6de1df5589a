interface Product {
  title: string;
  /** What a single booking of it is called. */
  label?: string;
  /** Calls and chats without a booking can be about it. */
  categoryId?: string;
}

/** What the application sells, and what else customer service explains, by the name in links. */
export const products: Record<string, Product> = {
  flight: { title: 'Flights', label: 'Flight', categoryId: '11' },
  hotel: { title: 'Hotels', label: 'Hotel', categoryId: '12' },
  train: { title: 'Trains', label: 'Train', categoryId: '13' },
  insurance: { title: 'Insurance', label: 'Insurance', categoryId: '14' },
  'bus-travel': { title: 'Bus & Shuttle' },
  'airport-transfer': { title: 'Airport Transfer' },
  'car-rental': { title: 'Car Rental' },
  experience: { title: 'Things to Do' },
  'flight-hotel': { title: 'Flight + Hotel' },
  villa: { title: 'Villas & Apartments' },
  cruise: { title: 'Cruises' },
  'gift-voucher': { title: 'Gift Vouchers' },
  points: { title: 'Points' },
  account: { title: 'Account & Security' },
};

export const productIcon = (name: string) => `/host/pictures/products/${name}.svg`;
