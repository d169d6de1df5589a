/*
 * Answers each request with the same food poisoning certificate, whatever was ordered. Only the
 * dates move: they are counted from today, from -1 to 2, so the policy has begun and not yet ended
 * whenever it is opened.
 */
import { dayInWords, sample } from '@host/sample';
import type { FoodCertificate } from '@/insurance/certificate/food/foodCertificate';

export default sample<{ answer: FoodCertificate }>(() => ({
  insurancePlanId: 5201,
  insuredName: 'Sari Wulandari',
  insuranceBundleEatsDetailInfo: {
    insurancePlanId: 'EATS-5201',
    policyId: '7301252',
    productName: 'Food Poisoning Insurance',
    planName: 'Eat Well',
    insurerLogo: '/host/pictures/insurers/lintas.svg',
    sumInsured: 'Rp 5.000.000 for doctors and medicine',
    policyStartDate: dayInWords(-1),
    policyEndDate: dayInWords(2),
  },
  policyCertificateText: 'The policy covers all meals of your order.',
  linkPolicyCertificateText: 'Open the Policy',
  linkPolicyCertificate: 'https://insurance.quorvanta.example/7301252.pdf',
}));
