/*
 * Builds the form data that car and motorcycle insurance share; only the number of years on offer
 * varies. The years count down from the current one, so an oldest of 3 gives 2026, 2025 and 2024
 * in 2026.
 */
import type { AutoProductForm } from '@/insurance/auto/autoFormActions';

const option = (value: string, label: string) => ({ value, label });

/**
 * Appointments last two hours: 9 becomes the value "9.00" with the label "9.00–11.00".
 */
const toHour = (hour: number) => `${hour}.00`;

/** What the forms for cars and motorcycles have in common. No vehicle may be older than so many years. */
export function getAutoForm(oldest: number): AutoProductForm {
  // Read on each call, so the list moves on at New Year without a restart.
  const thisYear = new Date().getFullYear();
  return {
    providerId: 'ZIDOV',
    yearOptions: Array.from({ length: oldest }, (_, age) => ({
      value: thisYear - age,
      label: `${thisYear - age}`,
    })),
    plateRegionOptions: [
      option('B', 'B (Jakarta, Depok, Tangerang, Bekasi)'),
      option('D', 'D (Bandung, Cimahi)'),
      option('L', 'L (Surabaya)'),
      option('AB', 'AB (Yogyakarta)'),
      option('DK', 'DK (Bali)'),
    ],
    policyStartDateDescription: 'Your policy is valid for one year from this day.',
    isTalkToAgentEnabled: true,
    appointmentTimeOptions: [9, 11, 13, 15].map((hour) =>
      option(toHour(hour), `${toHour(hour)}–${toHour(hour + 2)}`),
    ),
    assistDescription: 'Our agent calls this number.',
    assistInquiryDescription: 'Please leave out your card numbers.',
  };
}
