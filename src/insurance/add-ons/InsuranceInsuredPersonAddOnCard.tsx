import { StyleSheet, View } from 'react-native';
import { ProfileCard } from '@/booking-form/StandardizedBookingForm';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { AddOnSummary } from './AddOnSummary';
import type { AddOnWidgetProps } from './AddOnWidgetProps';

interface InsuredPerson {
  personName?: string;
  displayList?: { label?: string; value?: string }[];
}

interface InsuredPersonDisplay {
  insuredPersonForms?: (InsuredPerson | undefined)[];
}

/** Whom the insurance covers, as the server knows them. There is nothing to enter. */
export function InsuranceInsuredPersonAddOnCard({ item }: AddOnWidgetProps) {
  const { insuredPersonForms = [] } = (item.insuranceInsuredPersonDisplay ??
    {}) as InsuredPersonDisplay;
  const persons = insuredPersonForms.filter((person) => person != null);
  return (
    <View style={styles.persons}>
      {persons.map(({ personName, displayList = [] }, index) => (
        <ProfileCard
          // biome-ignore lint/suspicious/noArrayIndexKey: two persons may share a name.
          key={index}
          disabled
          title={personName}
          titleNumberOfLines={2}
          renderBottomView={() => (
            <AddOnSummary>
              {displayList.map((line, position) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a line may be empty.
                <View key={position} style={styles.line}>
                  {line.label ? <LineText text={line.label} /> : null}
                  {line.value ? <LineText text={line.value} isAtEnd={Boolean(line.label)} /> : null}
                </View>
              ))}
            </AddOnSummary>
          )}
        />
      ))}
    </View>
  );
}

const LineText = ({ text, isAtEnd = false }: { text: string; isAtEnd?: boolean }) => (
  <ZNKText variant="ui-small" ink="secondary" style={[styles.text, isAtEnd && styles.atEnd]}>
    {text}
  </ZNKText>
);

const styles = StyleSheet.create({
  persons: { marginHorizontal: appResources.spacing.xs, gap: appResources.spacing.xs },
  line: { flexDirection: 'row', paddingVertical: 6 },
  text: { flex: 1 },
  atEnd: { textAlign: 'right' },
});
