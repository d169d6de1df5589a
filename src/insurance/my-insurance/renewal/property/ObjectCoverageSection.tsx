import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKButton } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import { RenewalSection } from '../RenewalSection';
import type { ObjectCoverage, RenewedPolicy } from '../renewalReview';
import { CoverageList } from './CoverageList';
import { ObjectCoverageEditor } from './ObjectCoverageEditor';
import type { ChangedCoverage } from './usePricedCoverage';

interface ObjectCoverageSectionProps {
  policy: RenewedPolicy;
  /** Until now. */
  currentObjectCoverage: ObjectCoverage[];
  /** From now on. */
  editedCoverages: ObjectCoverage[];
  onChangeCoverage: (change: ChangedCoverage) => void;
}

/** What of a home is insured. */
export function ObjectCoverageSection({
  policy,
  currentObjectCoverage,
  editedCoverages,
  onChangeCoverage,
}: ObjectCoverageSectionProps) {
  const [isOpenModal, setIsOpenModal] = useState(false);
  const close = () => setIsOpenModal(false);
  return (
    <RenewalSection title={getText('ins_renewal_object_coverage_title_section')}>
      <View style={styles.content}>
        <CoverageList coverages={editedCoverages} />
        <ZNKButton
          text={getText('ins_renewal_object_coverage_button_section')}
          variant="secondary"
          onPress={() => setIsOpenModal(true)}
        />
      </View>
      <ModalWithHeader
        isVisible={isOpenModal}
        title={getText('ins_renewal_object_coverage_modal_title')}
        themeColor={appResources.color.brandKarvelBlue}
        onCloseButtonPress={close}
        avoidKeyboard
      >
        <ObjectCoverageEditor
          policy={policy}
          objectCoverages={currentObjectCoverage}
          editedCoverages={editedCoverages}
          onChangeCoverage={(change) => {
            onChangeCoverage(change);
            close();
          }}
        />
      </ModalWithHeader>
    </RenewalSection>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({ content: { gap: spacing.s, padding: spacing.m } });
