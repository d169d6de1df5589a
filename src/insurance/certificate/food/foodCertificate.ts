/** What is known of an insurance against food poisoning that came with a meal. */
export interface FoodCertificate {
  insurancePlanId?: string | number;
  insuredName?: string;
  insuranceBundleEatsDetailInfo?: {
    insurancePlanId?: string | number;
    policyId?: string;
    productName?: string;
    planName?: string;
    insurerLogo?: string;
    sumInsured?: string;
    policyStartDate?: string;
    policyEndDate?: string;
  };
  policyCertificateText?: string;
  linkPolicyCertificateText?: string;
  linkPolicyCertificate?: string;
}
