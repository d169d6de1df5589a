/*
 * Prices yearly plans for life, term life and cancer insurance from a small table. A product gives
 * its offers and the sums on sale, in millions; getGroups makes one group for each sum and calls
 * getPlans, which turns each offer into a plan with an ID, a price and two benefits. getRiskFactor
 * scales the price by the age, duration and occupation in the spec. Plan IDs depend on the
 * position of the sum in the list, and getGroups uses the list its caller passes.
 */
import { dayAsRecord } from '@host/sample';
import type { SumInsuredGroup } from '@/insurance/life-health/sum-insured/curatedPlans';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';

const MILLION = 1_000_000;

interface Offer {
  planName: string;
  /**
   * Goes into the path of the logo as it stands, so it is a file name rather than a name to
   * display.
   */
  insurer: string;
  /** What a million costs a year at the age of thirty. */
  rate: number;
  /**
   * Placed inside a paragraph of HTML, so characters such as < would need escaping.
   */
  benefit: string;
  /** Paid in twelve parts if the customer likes. */
  hasInstallment?: boolean;
}

/**
 * Plan IDs count up from firstId, so the ranges of two products must not meet. TERM_LIFE, with ten
 * sums and three offers, takes 4901 to 4930.
 */
interface Product {
  /** The first plan's id. */
  firstId: number;
  title: string;
  subtitle: string;
  /**
   * A file in the folder of benefit pictures, with its ending.
   */
  productIcon: string;
  /** In millions. */
  sums: number[];
  /** The sum that is shown first. */
  firstSum: number;
  /**
   * The order counts: the index of an offer goes into its plan ID, so inserting one shifts the IDs
   * after it.
   */
  offers: Offer[];
}

const tenSums = Array.from({ length: 10 }, (_, index) => (index + 1) * 100);

/**
 * The undefined in the type makes callers handle a name that has no entry.
 */
export const products: Record<string, Product | undefined> = {
  LIFE: {
    firstId: 4800,
    title: 'Life Insurance',
    subtitle: 'For those who count on you',
    productIcon: 'people.svg',
    sums: [100, 500, 1000],
    firstSum: 500,
    offers: [
      { planName: 'Life Basic', insurer: 'zidov', rate: 2400, benefit: 'On death, from any cause' },
      {
        planName: 'Family Shield',
        insurer: 'venaro',
        rate: 2950,
        benefit: 'On death or lasting disability',
        hasInstallment: true,
      },
      {
        planName: 'Life Plus',
        insurer: 'lintas',
        rate: 3600,
        benefit: 'Twice the sum after an accident',
      },
    ],
  },
  TERM_LIFE: {
    firstId: 4900,
    title: 'Term Life Insurance',
    subtitle: 'Venaro Rencana Aksi',
    productIcon: 'people.svg',
    sums: tenSums,
    firstSum: 300,
    offers: [
      { planName: 'Rencana Aksi', insurer: 'venaro', rate: 1800, benefit: 'On death' },
      {
        planName: 'Rencana Aksi Plus',
        insurer: 'venaro',
        rate: 2350,
        benefit: 'On death or lasting disability',
      },
      {
        planName: 'Rencana Aksi Plus with Cover for Critical Illness',
        insurer: 'venaro',
        rate: 4100,
        benefit: 'Half the sum when one of 36 illnesses is found',
      },
    ],
  },
  CANCER_VN: {
    firstId: 5100,
    title: 'Cancer Care',
    subtitle: 'From the first finding on',
    productIcon: 'medical.svg',
    sums: tenSums,
    firstSum: 200,
    offers: [
      { planName: 'Care Early', insurer: 'venaro', rate: 3100, benefit: 'A quarter at once' },
      {
        planName: 'Care Complete',
        insurer: 'venaro',
        rate: 4700,
        benefit: 'The whole sum at every stage',
        hasInstallment: true,
      },
    ],
  },
};

/** Who works outdoors pays more. */
const occupationFactors: Record<string, number | undefined> = { FIELD: 1.45, DRIVER: 1.7 };

function getRiskFactor({ insuranceSpecLife, insuranceSpecTermLife }: InsuranceProductSpec) {
  const birth = insuranceSpecLife?.birthDate ?? insuranceSpecTermLife?.dateOfBirth;
  // Only the year counts, so the price changes at New Year rather than on the birthday. Without a
  // birth date, 1990 is used.
  const age = new Date().getFullYear() - (birth?.year ?? 1990);
  const years = Number(insuranceSpecLife?.coverageSelected?.coverageDuration ?? 1);
  // An occupation without a factor, such as OFFICE, leaves the price as it is.
  const occupation = occupationFactors[insuranceSpecTermLife?.termLifeOccupation ?? ''] ?? 1;
  // Each year above thirty adds 5 percent, compounded, and each year of cover after the first
  // takes 1 percent off. Age 40 with five years gives 1.629 × 0.961, about 1.565; an age below
  // thirty gives a factor under 1.
  return 1.05 ** (age - 30) * 0.99 ** (years - 1) * occupation;
}

/** The plans of a product that pay out so many millions, priced for one person. */
export function getPlans(
  { firstId, productIcon, sums, offers }: Product,
  sum: number,
  spec: InsuranceProductSpec = {},
  currency = 'IDR',
): InsurancePlan[] {
  const money = (amount: number) => ({ amount, currency });
  // The locale sets the separators: 500 becomes "Rp 500.000.000" in rupiah but "USD 500,000,000"
  // in dollars.
  const sumInWords =
    currency === 'IDR'
      ? `Rp ${(sum * MILLION).toLocaleString('id')}`
      : `${currency} ${(sum * MILLION).toLocaleString('en')}`;
  return offers.map(({ planName, insurer, rate, benefit, hasInstallment }, index) => {
    // The rate is per million, as sum is, so neither needs converting; the result is rounded to
    // whole thousands. 500 at a rate of 2400 and a factor of 1.05 costs 1,260,000.
    const price = Math.round((sum * rate * getRiskFactor(spec)) / 1000) * 1000;
    // The ID counts offers within sums: the second LIFE offer at 500 gets 4800 + 1 + 1 × 3 + 1 =
    // 4805. The sum must be in sums, since indexOf would otherwise give -1 and an ID below the
    // range. Dividing by 11.5 instead of 12 makes monthly payment dearer: 1,475,000 a year becomes
    // 128,000 a month, or 1,536,000 in all.
    return {
      planId: firstId + 1 + sums.indexOf(sum) * offers.length + index,
      planName,
      imageLogo: `/host/pictures/insurers/${insurer}.svg`,
      price: money(price),
      totalPrice: money(price),
      unitType: '/year',
      minimumDate: dayAsRecord(-60 * 365.25),
      maximumDate: dayAsRecord(-18 * 365.25),
      hasInstallment,
      ...(hasInstallment && {
        installmentDisplay: 'DISPLAY_LOWEST_PREMIUM',
        premiumPrices: [
          { price: money(price), paymentFrequency: 1, paymentFrequencyUnitType: '/year' },
          {
            price: money(Math.round(price / 11_500) * 1000),
            paymentFrequency: 12,
            paymentFrequencyUnitType: '/month',
          },
        ],
      }),
      insurancePlanBenefitList: [
        {
          benefitType: 'SUM',
          benefitLogo: `/host/pictures/benefits/${productIcon}`,
          benefitTitle: 'Sum insured',
          benefitSubtitle: `<p><b>${sumInWords}</b></p>`,
        },
        {
          benefitType: 'WHEN',
          benefitLogo: '/host/pictures/benefits/medical.svg',
          benefitTitle: 'When it is paid',
          benefitSubtitle: `<p>${benefit}</p>`,
        },
      ],
    };
  });
}

/**
 * Puts the given sums in place of the product's own, so that getPlans finds each of them. Labels
 * switch units at 1000: "500 mio", then "1 bio". If firstSum is not among the sums, no group is
 * the default.
 */
export const getGroups = (
  product: Product,
  sums: number[],
  spec?: InsuranceProductSpec,
  currency?: string,
): SumInsuredGroup[] =>
  sums.map((sum) => ({
    key: `${sum}M`,
    keyLabel: sum < 1000 ? `${sum} mio` : `${sum / 1000} bio`,
    keyValue: { amount: sum * MILLION, currency: currency ?? 'IDR' },
    defaultValues: sum === product.firstSum,
    insurancePlans: getPlans({ ...product, sums }, sum, spec, currency),
  }));

export { tenSums };
