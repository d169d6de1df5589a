import { PRODUCT_ADD_ON_TYPE } from '@/booking-form/StandardizedBookingForm';
import { AddOnEntryCard } from '@/insurance/add-ons/AddOnEntryCard';
import { AddOnTracking } from '@/insurance/add-ons/AddOnTracking';
import type { AddOnWidgetProps } from '@/insurance/add-ons/AddOnWidgetProps';
import type { AddOn, AddOnEntry } from '@/insurance/add-ons/addOnEntry';
import { ROUTE_INSURANCE_HEALTH_CONTACT_ADD_ON } from '@/insurance/root/insuranceRouteNames';
import { PersonIcon } from '@/kits/common/pictures/PersonIcon';
import { getText } from '@/localisation/i18nFacade';
import type { HealthContact, HealthContactDisplay, HealthContactParams } from './healthContact';
import { PersonSummary } from './PersonSummary';

const type = PRODUCT_ADD_ON_TYPE.INSURANCE_HEALTH_INSURED_PERSON;

const isTekal = ({ bookingPageSpec }: AddOn<unknown, unknown>) =>
  bookingPageSpec.productType === 'HEALTH_VENARO_TEKAL';

const getPageTitle = (addOn: AddOn<unknown, unknown>) =>
  getText(
    isTekal(addOn)
      ? 'ins_health_venaro_tekal_booking_insured_person_page_title'
      : 'ins_cancer_booking_insured_person_page_title',
  );

const entry: AddOnEntry<HealthContactDisplay, HealthContact, HealthContactParams> = {
  type,
  displayField: 'insuranceHealthInsuredPersonAddonDisplay',
  payloadField: 'insuranceHealthInsuredPersonAddOn',
  route: ROUTE_INSURANCE_HEALTH_CONTACT_ADD_ON,
  smartKey: 'ins_health_venaro_tekal_booking_insured_person_button',
  getNote: () => 'ins_health_venaro_tekal_booking_for_application_purpose',
  describeEmpty: (addOn) => ({
    title: getText(
      isTekal(addOn)
        ? 'ins_health_venaro_tekal_booking_insured_person_card_title'
        : 'ins_cancer_booking_insured_person_card_title',
    ),
    Icon: PersonIcon,
  }),
  describeFilled: ({ payload, ...addOn }) => ({
    // The page asks for no name.
    title: payload.fullName || getPageTitle(addOn),
    summary: (
      <PersonSummary person={payload} datePattern="d MMM yyyy" keepsDate idLabel={payload.idType} />
    ),
  }),
  findFault: ({ payload }) =>
    payload ? undefined : 'ins_health_venaro_tekal_booking_insured_person_error_message',
  getParams: (addOn) => ({
    pageTitle: getPageTitle(addOn),
    addOnDisplay: addOn.display,
    addOnData: addOn.payload,
    tracking: new AddOnTracking(type, addOn.bookingPageSpec.productType),
  }),
};

/** Who is insured, where that is another person than the policy holder. */
export const InsuranceHealthInsuredPersonAddOnCard = (props: AddOnWidgetProps) => (
  <AddOnEntryCard {...props} entry={entry} />
);
