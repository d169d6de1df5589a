import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TextTabView } from '@/insurance/shared/TextTabView';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { TermLifeCard } from './TermLifeCard';
import { TermLifeCoverageDetailTab } from './TermLifeCoverageDetailTab';
import { TermLifeHowToClaimTab } from './TermLifeHowToClaimTab';
import type { TermLifePlanTabProps } from './TermLifePlanTabProps';

/** What a plan covers, and how to claim. */
export function TermLifePlanOverview(plan: TermLifePlanTabProps) {
  const [active, setActive] = useState(0);
  return (
    <TermLifeCard title="ins_term_life_new_coverage_plan_overview">
      <TextTabView
        active={active}
        onChangeTab={setActive}
        titleStyle={styles.title}
        activeTitleStyle={styles.activeTitle}
        tabs={[
          {
            tabTitle: getText('ins_term_life_new_converage_tab'),
            render: () => <TermLifeCoverageDetailTab {...plan} />,
          },
          {
            tabTitle: getText('ins_term_life_new_how_to_claim'),
            render: () => <TermLifeHowToClaimTab {...plan} />,
          },
        ]}
      />
    </TermLifeCard>
  );
}

const styles = StyleSheet.create({
  title: { color: appResources.color.uiDarkNeutral },
  activeTitle: { color: appResources.color.uiBluePrimary },
});
