/*
 * Draws the policy holder and the insured person as two headed blocks, one under the other, each
 * with a PersonRow and a birth date. The two are never compared, so a person who is both appears
 * twice.
 */
import { StyleSheet, View } from 'react-native';
import type {
  HolderAndInsured,
  InsuredPersonEntry,
} from '@/insurance/certificate/insuranceDetailInfo';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { getTravelerTypeText } from '@/shared/forms/bookingFormUtils';
import { BirthDateLine } from './BirthDateLine';
import { detailStyles } from './detailStyles';
import { PersonRow } from './PersonRow';

interface HolderAndInsuredSectionProps {
  holderTitle: TextKey;
  insuredTitle: TextKey;
  persons: HolderAndInsured;
}

/** Who holds a health policy, and whom it insures. Both may be the same person. */
export const HolderAndInsuredSection = ({
  holderTitle,
  insuredTitle,
  persons,
}: HolderAndInsuredSectionProps) => (
  <View style={[detailStyles.block, styles.persons]}>
    <Person title={holderTitle} person={persons.policyHolder} />
    <Person title={insuredTitle} person={persons.insuredPerson} />
  </View>
);

interface PersonProps {
  title: TextKey;
  person?: InsuredPersonEntry;
}

/**
 * The default for person keeps the heading and the row when somebody is missing from the policy.
 * The title stands before the name whatever the country, so "Mrs." and "Ayu" give "Mrs. Ayu". The
 * number is 1 in both blocks because each heading starts a list of its own.
 */
const Person = ({ title, person = {} }: PersonProps) => (
  <View>
    <ZNKText variant="title-3">{getText(title)}</ZNKText>
    <PersonRow
      number={1}
      name={`${person.titlePrefix ?? ''} ${person.insuredPersonName ?? ''}`}
      type={getTravelerTypeText(person.insuredPersonType)}
    >
      <BirthDateLine date={person.dateOfBirth} />
    </PersonRow>
  </View>
);

const styles = StyleSheet.create({ persons: { gap: appResources.spacing.m } });
