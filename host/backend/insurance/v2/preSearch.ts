/*
 * Lists the health products to choose from before a search, each with its insurer, cover and a
 * price to start with. A `no-plans` customer gets an empty list.
 */
import { sample } from '@host/sample';
import type { HealthPreSearchData } from '@/insurance/life-health/pre-search/healthPreSearch';

const picture = (name: string) => `/host/pictures/insurers/${name}.svg`;

/**
 * `productType` is the code by which the later handlers find a product: two of these name a file
 * in `getProductForm`, and `HEALTH` names one in `insurancePlanCurated`. Renaming a code here
 * means renaming that file.
 */
export default sample<{ answer: HealthPreSearchData }>(({ customer }) => ({
  products:
    customer === 'no-plans'
      ? []
      : [
          {
            id: 'HEALTH_VENARO_TEKAL',
            productType: 'HEALTH_VENARO_TEKAL',
            productName: 'Tekal Health',
            providerLogo: picture('venaro'),
            coverages: ['Hospital and surgery', 'Up to Rp 900.000.000 a year'],
            price: { amount: 3_840_000, currency: 'IDR' },
          },
          {
            id: 'HEALTH_CANCER',
            productType: 'HEALTH_CANCER',
            productName: 'Cancer Protection',
            providerLogo: picture('zidov'),
            coverages: ['Every stage of cancer', 'The whole sum at once, for whatever you need it'],
            price: { amount: 720_000, currency: 'IDR' },
          },
          {
            id: 'HEALTH',
            productType: 'HEALTH',
            productName: 'Hospital Cash',
            providerLogo: picture('venaro'),
            coverages: ['Money for each day in hospital'],
            price: { amount: 348_000, currency: 'IDR' },
          },
        ],
}));
