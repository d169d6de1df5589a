/*
 * Describes the beneficiary add-on to the shared `AddOnEntryCard`: where its display data and
 * payload are found, which page it opens, and how it looks when empty or filled. The payload made
 * by the page comes back here, is turned into one summary per beneficiary, and is given to the
 * page again as the starting values.
 */
import { PRODUCT_ADD_ON_TYPE } from '@/booking-form/StandardizedBookingForm';
import { AddOnEntryCard } from '@/insurance/add-ons/AddOnEntryCard';
import type { AddOnWidgetProps } from '@/insurance/add-ons/AddOnWidgetProps';
import type { AddOnEntry } from '@/insurance/add-ons/addOnEntry';
import { findOption } from '@/insurance/add-ons/people/healthContact';
import { ROUTE_INSURANCE_BENEFICIARY_ADD_ON } from '@/insurance/root/insuranceRouteNames';
import { LabelValueList } from '@/insurance/shared/LabelValueList';
import { PersonIcon } from '@/kits/common/pictures/PersonIcon';
import { getText } from '@/localisation/i18nFacade';
import { dateUtils } from '@/shared/dates/dateUtils';
import { yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import type { BeneficiariesPayload, Beneficiary, BeneficiaryDisplay } from './beneficiary';
import type { BeneficiaryParams } from './InsuranceBookingBeneficiaryAddOn';

/**
 * The three type arguments tie the entry to the page: `getParams` has to return what
 * `BeneficiaryPage` reads from its navigation parameters.
 */
const entry: AddOnEntry<BeneficiaryDisplay, BeneficiariesPayload, BeneficiaryParams> = {
  type: PRODUCT_ADD_ON_TYPE.INSURANCE_HEALTH_BENEFICIARY_PERSON,
  displayField: 'insuranceHealthBeneficiaryPersonAddonDisplay',
  payloadField: 'insuranceHealthBeneficiaryPersonAddOn',
  route: ROUTE_INSURANCE_BENEFICIARY_ADD_ON,
  smartKey: 'ins_health_venaro_tekal_booking_policy_holder_button',
  describeEmpty: () => ({
    title: getText('ins_venaro_rencana_aksi_beneficiary_details_card_title'),
    Icon: PersonIcon,
  }),
  // Null entries in the list are skipped by returning an empty array, which `flatMap` flattens
  // away. A payload without a list gives no cards.
  describeFilled: ({ display, payload: { listBeneficiary = [] } }) =>
    listBeneficiary.flatMap((beneficiary) =>
      beneficiary
        ? {
            title: beneficiary.fullName,
            summary: <BeneficiarySummary beneficiary={beneficiary} display={display} />,
          }
        : [],
    ),
  // Checks only that there is a payload, not what is in it. The total of the shares is checked by
  // the page before it hands one over.
  findFault: ({ payload }) =>
    payload ? undefined : 'ins_venaro_rencana_aksi_beneficiary_details_error_message',
  getParams: ({ display, payload }) => ({
    pageTitle: getText('ins_venaro_rencana_aksi_beneficiary_details_page_title'),
    addOnDisplay: display,
    addOnData: payload,
  }),
};

/** Who gets what the insurance pays: a card for each, all of which open the same page. */
export const InsuranceHealthBeneficiaryPersonAddOnCard = (props: AddOnWidgetProps) => (
  <AddOnEntryCard {...props} entry={entry} />
);

interface BeneficiarySummaryProps {
  beneficiary: Beneficiary;
  display: BeneficiaryDisplay;
}

/**
 * The payload holds the relationship as an option's value, so its label is looked up in `display`.
 * An option that is no longer offered leaves the row without a value.
 */
function BeneficiarySummary({ beneficiary, display }: BeneficiarySummaryProps) {
  const { birthDate, beneficiaryRelationshipWithPolicyHolder: relationship } = beneficiary;
  // Undefined when no birth date was saved, in which case nothing is formatted.
  const day = yearMonthDayToDate(birthDate);
  return (
    <LabelValueList
      rows={[
        {
          key: getText('ins_venaro_rencana_aksi_dob_title'),
          value: day && dateUtils.formatDate(day, 'd MMM yyyy'),
        },
        {
          key: getText('ins_venaro_rencana_aksi_relationship_title'),
          value: findOption(display.relationship, relationship)?.label,
        },
      ]}
    />
  );
}
