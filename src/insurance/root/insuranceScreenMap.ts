import { addOnsScreens } from '@/insurance/add-ons/screens';
import { autoScreens } from '@/insurance/auto/screens';
import { certificateScreens } from '@/insurance/certificate/screens';
import { claimScreens } from '@/insurance/claim/screens';
import { flightDelayScreens } from '@/insurance/flight-delay/screens';
import { landingScreens } from '@/insurance/landing/screens';
import { lifeHealthScreens } from '@/insurance/life-health/screens';
import { myInsuranceScreens } from '@/insurance/my-insurance/screens';
import { planDetailScreens } from '@/insurance/plan-detail/screens';
import { plansScreens } from '@/insurance/plans/screens';
import { preIssuanceScreens } from '@/insurance/pre-issuance/screens';
import { productFormScreens } from '@/insurance/product-form/screens';
import { propertyScreens } from '@/insurance/property/screens';
import { speedyScreens } from '@/insurance/speedy/screens';
import { telemarketingScreens } from '@/insurance/telemarketing/screens';
import { travelScreens } from '@/insurance/travel/screens';
import type { ScreenMap } from '@/shared/navigation/types';

/** Every screen of insurance by its route. */
export const insuranceScreenMap: ScreenMap = {
  ...landingScreens,
  ...plansScreens,
  ...planDetailScreens,
  ...speedyScreens,
  ...productFormScreens,
  ...telemarketingScreens,
  ...flightDelayScreens,
  ...travelScreens,
  ...autoScreens,
  ...propertyScreens,
  ...lifeHealthScreens,
  ...addOnsScreens,
  ...certificateScreens,
  ...preIssuanceScreens,
  ...myInsuranceScreens,
  ...claimScreens,
};
