/*
 * Supplies seven insurance policies of one customer, each as a booking item around the policy's
 * details. Small helpers build what repeats: picture paths, document links, insurers, insured
 * people and the two dates of a year's cover. listInsuredBookings puts these together anew at each
 * call, so dayInWords works out the dates at that time, while the insurers, the people and the
 * common fields are made once and shared between entries. The entries differ in the optional
 * fields that they carry, so a reader of the list has to cope with a price, certificates or a
 * booking id that isn't there.
 */
import type { InsuranceDetailInfo } from '@/insurance/certificate/insuranceDetailInfo';
import { dayInWords } from '../sample';

/** A policy of the samples' customer, by the ids that the application and the backend know it by. */
interface InsuredBooking {
  /**
   * Different in each entry, but the list isn't sorted by it: 60075 comes first and 60076 last.
   */
  insuranceBookingItemId: string;
  /** Nothing for an insurance that was added to another booking. */
  bookingId?: string;
  /**
   * Amounts are finished texts, not numbers. The travel entry has Rp 486.000 and Rp 10.000 as two
   * lines and carries no total; the motorcycle, cancer and stay entries have no price at all.
   */
  price?: { title: string; amount: string }[];
  policy: InsuranceDetailInfo;
}

/**
 * The name may include a folder: 'insurers/lintas' becomes insurers/lintas.svg below the host's
 * pictures. The ending is added here, so callers leave it out.
 */
const picture = (name: string) => `/host/pictures/${name}.svg`;

/**
 * Hides the browser's global of the same name throughout this module, so the page's DOM can't be
 * reached by that name here. The case of the name is kept: the car policy passes its number in
 * lower case, though insurancePolicyId has it in capitals.
 */
const document = (name: string) => `https://insurance.quorvanta.example/${name}.pdf`;

/**
 * The logo is a bare file name; the folder is added here and the ending by picture.
 */
const insurer = (name: string, logo: string) => ({
  insuranceProviderName: name,
  insuranceProviderLogo: picture(`insurers/${logo}`),
});

/**
 * One object per insurer, shared by reference: the car and motorcycle policies hold this same one.
 * Changing it in place would change both, and would last into later calls of listInsuredBookings.
 */
const zidov = insurer('Zidov Insurance', 'zidov');
const lintas = insurer('Asuransi Lintas', 'lintas');
const venaro = insurer('Venaro Life', 'venaro');

/**
 * The adult of the two. The same object stands in the passenger lists of the travel, life and stay
 * policies, and is the policy holder of the cancer policy.
 */
const sari = {
  titlePrefix: 'Mrs.',
  insuredPersonName: 'Sari Wulandari',
  insuredPersonType: 'ADULT',
  dateOfBirth: '14 May 1991',
};
/**
 * The child, who is the insured person of the cancer policy while the adult holds it, so holder
 * and insured differ there.
 */
const bima = {
  titlePrefix: 'Mr.',
  insuredPersonName: 'Bima Wulandari',
  insuredPersonType: 'CHILD',
  dateOfBirth: '2 Sep 2017',
};

/**
 * Each policy spreads this first and then adds its own fields, because the later value wins: the
 * stay policy turns isResendEmailInECertificate off that way. Spread after the own fields, it
 * would turn it on again.
 */
const common: InsuranceDetailInfo = {
  insurancePolicyIdText: 'Policy No.',
  isResendEmailInECertificate: true,
  bookingEmail: 'sari.wulandari@example.com',
  isClaimable: true,
};

/** For a year that ends in so many days. */
const year = (daysLeft: number) => ({
  insurancePolicyStartDate: dayInWords(daysLeft - 364),
  insurancePolicyEndDate: dayInWords(daysLeft),
});

/**
 * Policies for a year take both dates from year: year(12) starts at dayInWords(-352) and ends at
 * dayInWords(12), and year(364) starts at dayInWords(0). The travel policy covers two people with
 * one entry, so its insurancePolicyId joins two numbers with a comma and each number has a
 * certificate of its own. The stay policy has no bookingId; it names the booking that it was added
 * to in insuranceMainProduct instead.
 */
export const listInsuredBookings = (): InsuredBooking[] => [
  {
    insuranceBookingItemId: '60075',
    bookingId: '1180420351',
    price: [
      { title: 'Travel Full, 2 travelers', amount: 'Rp 486.000' },
      { title: 'Stamp duty', amount: 'Rp 10.000' },
    ],
    policy: {
      ...common,
      insurancePolicyId: '7301040,7301041',
      certificates: [
        { label: 'Policy of Mrs. Sari Wulandari', certificateUrl: document('7301040') },
        { label: 'Policy of Mr. Bima Wulandari', certificateUrl: document('7301041') },
      ],
      insuranceProductName: 'Travel Insurance',
      insuranceProductType: 'FLIGHT',
      insurancePlanId: 4302,
      insurancePlanName: 'Travel Full',
      insuranceProvider: lintas,
      insuranceDetails: 'Up to Rp 1.500.000.000 for doctors and hospitals abroad',
      insurancePolicyStartDate: dayInWords(3),
      insurancePolicyEndDate: dayInWords(11),
      insuranceInsuredPassengerList: [sari, bima],
      hasAdditionalBenefit: true,
      disclaimers: [
        {
          content: 'Keep your policy number with you. <b>Hospitals ask for it.</b>',
          actionTitle: 'How to Claim',
          actionLink: 'quorvanta://help/insurance',
        },
        {
          content:
            'Your policy begins when you leave home, and ends when you are back. Flights that are moved by the airline move your policy too, so there is nothing that you have to do.',
          backgroundColor: '#FFFAD9',
          borderColor: '#D99800',
        },
      ],
    },
  },
  {
    insuranceBookingItemId: '60071',
    bookingId: '1180431204',
    price: [{ title: 'Full Cover, 1 year', amount: 'Rp 5.460.000' }],
    policy: {
      ...common,
      insurancePolicyId: 'ZID-CAR-2204811',
      certificates: [{ label: 'Your policy', certificateUrl: document('zid-car-2204811') }],
      insuranceProductName: 'Car Insurance',
      insuranceProductType: 'AUTO',
      insurancePlanId: 4711,
      insurancePlanName: 'Full Cover',
      insuranceProvider: zidov,
      insuranceDetails: 'Damage, theft and total loss',
      ...year(12),
      carInsuranceTripCardInfo: {
        carInfoSection: { yearManufacturer: '2021', name: 'Toyota Avanza 1.5 G, B 1842 KZ' },
        carAccessoriesSection: {
          accessoriesValue: 'Rp 8.000.000',
          carAccessories: [
            { iconUrl: picture('accessories/audio'), accessoryName: 'Audio and navigation' },
            { iconUrl: picture('accessories/film'), accessoryName: 'Window film' },
          ],
        },
      },
      proceedClaimInfo: 'Zidov answers <b>within two hours</b>',
      proceedClaimLink: 'https://www.quorvanta.com/claims/zidov',
      proceedClaimType: 'WEBVIEW',
      proceedClaimWithHeader: false,
    },
  },
  {
    insuranceBookingItemId: '60072',
    bookingId: '1180431377',
    price: [{ title: 'Home Plus, 1 year', amount: 'Rp 1.040.000' }],
    policy: {
      ...common,
      insurancePolicyId: '7300518',
      certificates: [{ label: 'Your policy', certificateUrl: document('7300518') }],
      insuranceProductName: 'Home Insurance',
      insuranceProductType: 'PROPERTY',
      insurancePlanId: 4202,
      insurancePlanName: 'Home Plus',
      insuranceProvider: lintas,
      insuranceDetails: 'Fire, storms and theft',
      ...year(20),
      propertyInsuranceSpecificInformation: {
        insuredPropertyInfo: {
          buildingUsage: 'House',
          buildingCoverage: 'Building and contents',
          cityProvince: 'Jakarta Selatan, DKI Jakarta',
          address: 'Jalan Kemang Raya 24',
        },
      },
    },
  },
  {
    insuranceBookingItemId: '60073',
    bookingId: '1180431519',
    price: [{ title: 'Life 500, 1 year', amount: 'Rp 1.150.000' }],
    policy: {
      ...common,
      insurancePolicyId: '7300742',
      insuranceProductName: 'Life Insurance',
      insuranceProductType: 'LIFE',
      insurancePlanId: 4801,
      insurancePlanName: 'Life 500',
      insuranceProvider: venaro,
      insuranceDetails: 'Rp 500.000.000 for your family',
      ...year(41),
      insuranceInsuredPassengerList: [sari, bima],
    },
  },
  {
    insuranceBookingItemId: '60074',
    bookingId: '1180431688',
    policy: {
      ...common,
      insurancePolicyId: '7300911',
      insuranceProductName: 'Motorcycle Insurance',
      insuranceProductType: 'AUTO',
      insurancePlanId: 4721,
      insurancePlanName: 'Ride Safe',
      insuranceProvider: zidov,
      insuranceDetails: 'Theft and total loss',
      ...year(364),
      motorcycleInsuranceTripCardInfo: {
        motorcycleInfoSection: { yearManufacturer: '2024', name: 'Honda Vario 160, B 3391 SW' },
      },
    },
  },
  {
    insuranceBookingItemId: '60078',
    bookingId: '1180431955',
    policy: {
      ...common,
      insurancePolicyId: '7301377',
      insuranceProductName: 'Cancer Insurance',
      insuranceProductType: 'HEALTH_CANCER',
      insurancePlanId: 5101,
      insurancePlanName: 'Care Early',
      insuranceProvider: venaro,
      insuranceDetails: 'Rp 200.000.000, a quarter of it at the first finding',
      ...year(200),
      healthCancerInsuranceTripCardInfo: { policyHolder: sari, insuredPerson: bima },
    },
  },
  {
    insuranceBookingItemId: '60076',
    policy: {
      ...common,
      isResendEmailInECertificate: false,
      insurancePolicyId: '7301188',
      certificates: [{ label: 'Your policy', certificateUrl: document('7301188') }],
      insuranceProductName: 'Stay Insurance',
      insuranceProductType: 'HOTEL',
      insurancePlanId: 4102,
      insurancePlanName: 'Stay Plus',
      insuranceProvider: lintas,
      insuranceMainProduct: { mainProductBookingId: '1180420517' },
      insuranceDetails: 'A stay that you have to cancel, and what breaks in your room',
      insurancePolicyStartDate: dayInWords(20),
      insurancePolicyEndDate: dayInWords(23),
      insuranceInsuredPassengerList: [sari, bima],
    },
  },
];
