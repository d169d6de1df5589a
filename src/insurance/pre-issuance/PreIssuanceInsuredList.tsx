import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PersonRow } from '@/insurance/certificate/details/PersonRow';
import { appResources } from '@/kits/znk/theme/appResources';
import { getSalutationText, getTravelerTypeText } from '@/shared/forms/bookingFormUtils';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import type { ReviewedPerson } from './reviewRecords';
import { reviewStyles } from './reviewStyles';

interface PreIssuanceInsuredListProps {
  insuranceInsuredPersonList?: ReviewedPerson[];
}

export const PreIssuanceInsuredList = memo(function PreIssuanceInsuredList({
  insuranceInsuredPersonList: persons = [],
}: PreIssuanceInsuredListProps) {
  return (
    <View style={reviewStyles.block}>
      {persons.map((person, index) => (
        <View
          key={flatListKeyExtractor(person, index)}
          style={[styles.person, reviewStyles.divided]}
        >
          <PersonRow
            number={index + 1}
            name={`${getSalutationText(person.personTitle)} ${person.personName ?? ''}`}
            type={getTravelerTypeText(person.personType)}
          />
        </View>
      ))}
    </View>
  );
});

const { spacing } = appResources;

const styles = StyleSheet.create({
  // The row brings its own room above.
  person: { paddingTop: spacing.xxs, paddingBottom: spacing.s, paddingHorizontal: spacing.m },
});
