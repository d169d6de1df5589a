/*
 * Builds a carousel of coupon codes, all through one helper that fills in the common texts and
 * lets a single coupon replace or add to them. The section is made anew at each call, while the
 * terms are one shared text.
 */
import type {
  ItemAttributes,
  ItemProperties,
  MerchandisingSection,
  MerchandisingSectionItem,
} from '@/merchandising/MerchandisingSection';
import { picture } from './offers';

/**
 * HTML, not plain text, so whatever shows it has to render the tags.
 */
const terms = `
  <h4>What it is good for</h4>
  <p>Any hotel in Indonesia, from <b>Rp 500.000</b> a stay.</p>
  <ul>
    <li>One booking for each traveller</li>
    <li>Not together with another code</li>
    <li>Until the end of the month</li>
  </ul>`;

/**
 * The code doubles as the item's id, so no two coupons may share one. `attributes` are spread last
 * and win over the defaults, which is how HELLO10 replaces the terms; `properties` go into the
 * style untouched.
 */
const coupon = (
  couponValue: string,
  couponTitle: string,
  couponSubtitle: string,
  attributes: ItemAttributes = {},
  properties: ItemProperties = {},
): MerchandisingSectionItem => ({
  id: couponValue,
  type: 'COUPON',
  merchandisingId: `mch-${couponValue}`,
  attributes: {
    couponTitle,
    couponSubtitle,
    couponValue,
    couponTnc: terms,
    couponCtaText: 'Copy the Code',
    iconImage: picture('badge.png'),
    descriptionObject: { title: couponTitle },
    ...attributes,
  },
  style: { properties },
});

/** Codes to copy. The second one leads to what it is good for, the last one has no terms. */
export const coupons = (): MerchandisingSection => ({
  sectionId: 'coupons',
  sectionName: 'Coupons',
  title: 'Codes for Your Next Booking',
  style: { type: 'COUPON_CAROUSEL', properties: { visibleItems: '1.3' } },
  items: [
    coupon(
      'STAYLONGER',
      'Save Rp 150.000 on hotels',
      'From two nights',
      { ribbonText: 'Ends Sunday' },
      { ribbonHorizontalPosition: 'LEFT' },
    ),
    coupon('FLYEARLY', '8% off flights to Japan', 'For departures before noon', {
      cornerLabelText: 'New',
      enableCouponNavigation: true,
      couponNavigationLink: 'quorvanta://flight/japan',
    }),
    coupon('HELLO10', '10% off your first tour', 'At most Rp 100.000', { couponTnc: '' }),
  ],
  tailButton: { text: 'All Codes', link: 'quorvanta://coupon' },
});
