/*
 * Draws a heading and one numbered PersonRow for each insured person, in the order of the list.
 * The product type decides whether birth dates and the lines between persons appear, and the
 * country decides the order of title and name. CertificateDetailsCard uses it for products without
 * a drawing of their own, and FoodCertificateWidget for its single person.
 */
import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InsuredPersonEntry } from '@/insurance/certificate/insuranceDetailInfo';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { getTravelerTypeText } from '@/shared/forms/bookingFormUtils';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { BirthDateLine } from './BirthDateLine';
import { detailStyles } from './detailStyles';
import { PersonRow } from './PersonRow';

interface InsuredPersonListProps {
  passengerList?: InsuredPersonEntry[];
  productType?: string;
  /** In Japan the name comes before the title. */
  country?: string;
}

/** Everybody whom a policy insures. */
export const InsuredPersonList = memo(function InsuredPersonList({
  passengerList = [],
  productType,
  country,
}: InsuredPersonListProps) {
  // Switches two things together: the birth date under each name and the divider before every
  // person but the first.
  const dependsOnAge = productType === PRODUCT_TYPE.HEALTH || productType === PRODUCT_TYPE.LIFE;
  // The case of the code doesn't matter, and a missing country counts as not Japan.
  const isNameFirst = country?.toLowerCase() === 'jp';
  return (
    <View style={detailStyles.block}>
      <ZNKText variant="title-3">{getText('ins_itinerary_certificate_insured_person')}</ZNKText>
      {passengerList.map((person, index) => {
        // The type gets no default, because PersonRow leaves out the chip only for undefined. An
        // empty text would draw an empty chip.
        const { titlePrefix = '', insuredPersonName = '', insuredPersonType } = person;
        // Made anew for each person, so the reversal in place below leaves the passenger's data
        // alone. "Mrs." and "Ayu" join to "Mrs. Ayu", or reversed to "Ayu Mrs.".
        const name = [titlePrefix, insuredPersonName];
        return (
          <Fragment key={flatListKeyExtractor(person, index)}>
            {dependsOnAge && index > 0 && <View style={styles.divider} />}
            <PersonRow
              number={index + 1}
              name={(isNameFirst ? name.reverse() : name).join(' ')}
              type={insuredPersonType ? getTravelerTypeText(insuredPersonType) : undefined}
              testID="view_insured_person_name"
            >
              {dependsOnAge && <BirthDateLine date={person.dateOfBirth} />}
            </PersonRow>
          </Fragment>
        );
      })}
    </View>
  );
});

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  divider: {
    height: border.width.thin,
    marginTop: spacing.xs,
    backgroundColor: color.uiLightSecondary,
  },
});
