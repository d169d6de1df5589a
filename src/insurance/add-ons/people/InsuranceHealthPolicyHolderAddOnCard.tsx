import { useEffect, useEffectEvent } from 'react';
import {
  BookingDataSelector,
  BookingTravelerSelector,
  PRODUCT_ADD_ON_TYPE,
} from '@/booking-form/StandardizedBookingForm';
import { AddOnEntryCard } from '@/insurance/add-ons/AddOnEntryCard';
import { AddOnTracking } from '@/insurance/add-ons/AddOnTracking';
import type { AddOnWidgetProps } from '@/insurance/add-ons/AddOnWidgetProps';
import { type AddOn, type AddOnEntry, readAddOn, storeAddOn } from '@/insurance/add-ons/addOnEntry';
import { ROUTE_INSURANCE_HEALTH_CONTACT_ADD_ON } from '@/insurance/root/insuranceRouteNames';
import { PersonIcon } from '@/kits/common/pictures/PersonIcon';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import type { HealthContact, HealthContactDisplay, HealthContactParams } from './healthContact';
import { PersonSummary } from './PersonSummary';

interface HolderTexts {
  card: TextKey;
  page: TextKey;
  fault: TextKey;
  note?: TextKey;
}

const tekal: HolderTexts = {
  card: 'ins_health_venaro_tekal_booking_policy_holder_card_title',
  page: 'ins_health_venaro_tekal_booking_policy_holder_page_title',
  fault: 'ins_health_venaro_tekal_booking_policy_holder_error_message',
  note: 'ins_health_venaro_tekal_booking_for_application_purpose',
};

const textsOfProducts: Record<string, HolderTexts | undefined> = {
  HEALTH_VENARO_TEKAL: tekal,
  HEALTH_CANCER: {
    ...tekal,
    card: 'ins_cancer_booking_policy_holder_card_title',
    page: 'ins_cancer_booking_policy_holder_page_title',
  },
  TERM_LIFE: {
    card: 'ins_venaro_rencana_aksi_additional_insured_details_card_title',
    page: 'ins_venaro_rencana_aksi_additional_insured_details_page_title',
    fault: 'ins_venaro_rencana_aksi_additional_insured_details_error_message',
  },
};

const otherTexts: HolderTexts = {
  ...tekal,
  card: 'ins_venaro_rencana_aksi_additional_insured_details_card_title',
  page: 'ins_cancer_booking_policy_holder_page_title',
};

type Holder = AddOn<HealthContactDisplay, HealthContact>;

const textsOf = ({ bookingPageSpec }: Holder) =>
  textsOfProducts[bookingPageSpec.productType ?? ''] ?? otherTexts;

const getContact = ({ bookingData }: Pick<Holder, 'bookingData'>) =>
  BookingDataSelector.getBookingContact(bookingData);

const type = PRODUCT_ADD_ON_TYPE.INSURANCE_HEALTH_POLICY_HOLDER;

const entry: AddOnEntry<HealthContactDisplay, HealthContact, HealthContactParams> = {
  type,
  displayField: 'insuranceHealthPolicyHolderAddonDisplay',
  payloadField: 'insuranceHealthPolicyHolderAddOn',
  route: ROUTE_INSURANCE_HEALTH_CONTACT_ADD_ON,
  smartKey: 'ins_health_venaro_tekal_booking_policy_holder_button',
  getNote: (addOn) => textsOf(addOn).note,
  describeEmpty: (addOn) => ({ title: getText(textsOf(addOn).card), Icon: PersonIcon }),
  describeFilled: ({ payload, bookingPageSpec }) => ({
    title: payload.fullName,
    summary: (
      <PersonSummary
        person={payload}
        datePattern="d MMMM yyyy"
        idLabel={
          bookingPageSpec.productType === 'CANCER_VN' && payload.idType === 'PASSPORT'
            ? getText('ins_booking_id_type_passport_label_default')
            : payload.idType
        }
      />
    ),
  }),
  findObstacle: (addOn) =>
    getContact(addOn)
      ? undefined
      : 'ins_health_venaro_tekal_booking_policy_holder_error_must_fill_contact_detail',
  findFault: (addOn) => (addOn.payload ? undefined : textsOf(addOn).fault),
  getParams: (addOn) => ({
    pageTitle: getText(textsOf(addOn).page),
    addOnDisplay: addOn.display,
    addOnData: addOn.payload,
    tracking: new AddOnTracking(type, addOn.bookingPageSpec.productType),
    bookingContact: getContact(addOn),
    insuranceBookingSpec: addOn.bookingPageSpec,
  }),
};

/** Who takes out the insurance: the person whom the booking can reach, also when that becomes another one. */
export function InsuranceHealthPolicyHolderAddOnCard(props: AddOnWidgetProps) {
  const contact = getContact(props);
  const fullName = BookingTravelerSelector.getFullName(contact);
  const emailAddress = BookingTravelerSelector.getEmailAddress(contact);
  const follow = useEffectEvent((reached: Pick<HealthContact, 'fullName' | 'emailAddress'>) => {
    const { payload } = readAddOn(entry, props);
    if (!payload) return;
    if (payload.fullName === reached.fullName && payload.emailAddress === reached.emailAddress) {
      return;
    }
    storeAddOn(entry, props, { ...payload, ...reached });
  });
  useEffect(() => follow({ fullName, emailAddress }), [fullName, emailAddress]);

  return <AddOnEntryCard {...props} entry={entry} />;
}
