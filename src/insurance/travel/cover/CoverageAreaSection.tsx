import { StyleSheet } from 'react-native';
import { Field } from '@/form-kit/Field';
import { Form } from '@/form-kit/Form';
import { useFormState } from '@/form-kit/useFormState';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { InternationalForm } from '../countries/InternationalForm';
import type { SingleTripForm } from '../travelForms';
import { CoverageArea } from './CoverageArea';
import { CoverageInfoCard } from './CoverageInfoCard';

interface CoverageAreaSectionProps {
  singleTrip: SingleTripForm;
  /** Both were named by the link that opened the page. */
  linkedSubType?: string;
  linkedCountry?: string;
}

/** Where a single trip goes: the form "singleTrip" of the form around it. */
export const CoverageAreaSection = (props: CoverageAreaSectionProps) => (
  <Form name="singleTrip">
    <ZNKText variant="title-2" style={styles.title}>
      {getText('ins_flight_cti_select_coverage_area')}
    </ZNKText>
    <Field
      name="coverageArea"
      component={CoverageArea}
      singleTrip={props.singleTrip}
      linkedSubType={props.linkedSubType}
    />
    <AreaDetails {...props} />
  </Form>
);

function AreaDetails({ singleTrip, linkedCountry }: CoverageAreaSectionProps) {
  const area = useFormState(({ values }) => values.coverageArea);
  const { international, domestic } = singleTrip;
  if (area === 'INTERNATIONAL' && international) {
    return <InternationalForm international={international} linkedCountry={linkedCountry} />;
  }
  if (area === 'DOMESTIC' && domestic) {
    return (
      <CoverageInfoCard
        title={domestic.coverageCardTitle}
        description={domestic.coverageCardDescription}
        style={styles.card}
      />
    );
  }
  return null;
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  title: { marginTop: spacing.xs },
  card: { marginTop: spacing.xs },
});
