/*
 * Draws one row for a birth date: the translated caption fills the width that the date leaves, and
 * the date stands at the end just as given, without being parsed or formatted.
 */
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

export const BirthDateLine = ({ date }: { date?: string }) => (
  <View style={styles.line}>
    <ZNKText variant="ui-tiny" ink="secondary" style={styles.label}>
      {getText('ins_itinerary_certificate_insured_person_dob')}
    </ZNKText>
    <ZNKText variant="ui-tiny">{date}</ZNKText>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: appResources.spacing.xs },
  label: { flex: 1 },
});
