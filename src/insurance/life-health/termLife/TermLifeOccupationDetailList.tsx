import { ScrollView, StyleSheet } from 'react-native';
import { Accordion } from '@/insurance/life-health/Accordion';
import type { OccupationOption } from '@/insurance/life-health/termLife/termLifeForm';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

/** Says what belongs to each occupation. */
export const TermLifeOccupationDetailList = ({ data }: { data: OccupationOption[] }) => (
  <ScrollView
    contentContainerStyle={{ padding: spacing.m, paddingBottom: ZNKUtil.getBottomInsetHeight() }}
  >
    <Accordion
      items={data}
      headerStyle={styles.header}
      renderHeader={({ label }) => (
        <ZNKText variant="title-3" numberOfLines={1} style={styles.title}>
          {label}
        </ZNKText>
      )}
      renderContent={({ description }) => (
        <ZNKText variant="ui-small" style={styles.description}>
          {description}
        </ZNKText>
      )}
    />
  </ScrollView>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  header: {
    paddingVertical: spacing.s,
    borderBottomWidth: border.width.thin,
    borderBottomColor: color.uiLightSecondary,
  },
  title: { color: color.uiDarkNeutral },
  description: { paddingVertical: spacing.s },
});
