import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Accordion } from '@/insurance/life-health/Accordion';
import type { InsurancePlanCoverageBenefit } from '@/insurance/shared/insurancePlanDetail';
import { DoneIcon } from '@/kits/common/pictures/DoneIcon';
import { ZNKHtmlText, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TermLifePlanTabProps } from './TermLifePlanTabProps';

/** The benefits of a plan, which open one at a time. */
export function TermLifeCoverageDetailTab({ planDetailInfo, tracking }: TermLifePlanTabProps) {
  useEffect(() => {
    tracking.trackLoadCoverageDetail();
  }, [tracking]);

  const { insurancePlanCoverageList = [] } = planDetailInfo;
  return (
    <Accordion
      items={insurancePlanCoverageList.flatMap(
        ({ coverageBenefitList = [] }): InsurancePlanCoverageBenefit[] => coverageBenefitList,
      )}
      headerStyle={styles.header}
      sectionStyle={styles.section}
      renderHeader={({ coverageTitle, coverageSubtitle }) => (
        <View style={styles.row}>
          <DoneIcon accentColor={color.uiBluePrimary} />
          <View style={styles.texts}>
            <ZNKText variant="title-3" numberOfLines={1} style={styles.ink}>
              {coverageTitle}
            </ZNKText>
            <ZNKText variant="ui-small" style={styles.ink}>
              {coverageSubtitle}
            </ZNKText>
          </View>
        </View>
      )}
      renderContent={({ coverageDescriptionShort }) => (
        <View style={styles.content}>
          <ZNKHtmlText htmlText={coverageDescriptionShort} htmlStyles={htmlStyles} />
        </View>
      )}
    />
  );
}

const { border, color, spacing, typography } = appResources;

const htmlStyles = StyleSheet.create({
  red: { ...typography.uiTiny, color: color.uiRedPrimary },
  yellow: { ...typography.uiTiny, color: color.uiYellowPrimary },
  green: { ...typography.uiTiny, color: color.uiGreenPrimary },
  p: { color: color.uiDarkNeutral },
});

const styles = StyleSheet.create({
  section: { borderBottomWidth: border.width.thick, borderBottomColor: color.uiLightSecondary },
  header: { paddingVertical: spacing.s },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  texts: { flex: 1 },
  ink: { color: color.uiDarkNeutral },
  content: { paddingBottom: spacing.s },
});
