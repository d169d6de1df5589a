import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { openDocInAppBrowser } from '@/insurance/shared/inAppBrowser';
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { ZNKCollapsible, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { DottedLines } from './DottedLines';
import type { TermLifePlanTabProps } from './TermLifePlanTabProps';

/** The steps of a claim, and the form for it. */
export function TermLifeHowToClaimTab({ planDetailInfo, tracking }: TermLifePlanTabProps) {
  useEffect(() => {
    tracking.trackLoadHowToClaim();
  }, [tracking]);

  const { claimList, claimFormLink } = planDetailInfo.insurancePlanTnC ?? {};
  return (
    <>
      <DottedLines lines={claimList} />
      {claimFormLink ? (
        <View style={styles.form}>
          <ZNKCollapsible
            headerText={getText('ins_term_life_new_claim_form_section_title')}
            headerStyle={styles.title}
          >
            <ZNKTouchableWrapper
              accessibilityRole="link"
              onPress={() => openDocInAppBrowser(claimFormLink)}
            >
              <View style={styles.row}>
                <LineIcon path={arrowToLine} accentColor={color.uiDarkSecondary} />
                <ZNKText variant="ui-tiny" style={styles.link}>
                  {getText('ins_term_life_new_claim_form_section_download')}
                </ZNKText>
              </View>
            </ZNKTouchableWrapper>
          </ZNKCollapsible>
        </View>
      ) : null}
    </>
  );
}

const arrowToLine = 'M12 4v11M7 10.5l5 5 5-5M5 20h14';

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  title: { ...typography.uiSmall, ...typography.weightBold, color: color.uiDarkNeutral },
  /** Its header keeps this distance by itself. */
  form: { marginHorizontal: -spacing.m },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  link: { flex: 1, color: color.uiBluePrimary },
});
