import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKHtmlText, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { TurningChevron, useChevronTurn } from '@/kits/znk/controls/TurningChevron';
import { FoldingSection } from '@/kits/znk/overlays/FoldingSection';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { InsurancePaymentDetail } from './fetchPaymentDetail';

/** How paying in instalments works; most of it is folded away at first. */
export function PaymentInstructions({
  paymentInstructionsTitle,
  paymentInstructions,
  paymentInstructionDescriptionMore,
}: InsurancePaymentDetail) {
  const [isCollapsed, setIsCollapsed] = useState(true);
  const turn = useChevronTurn(!isCollapsed);
  return (
    <View style={styles.section}>
      <ZNKText variant="title-3" accessibilityRole="header" style={styles.title}>
        {paymentInstructionsTitle}
      </ZNKText>
      <View style={styles.texts}>
        <ZNKHtmlText htmlText={paymentInstructions} style={styles.text} htmlStyles={htmlStyles} />
        {paymentInstructionDescriptionMore ? (
          <ZNKTouchableWrapper
            onPress={() => setIsCollapsed(!isCollapsed)}
            accessibilityState={{ expanded: !isCollapsed }}
          >
            <View>
              <FoldingSection collapsed={isCollapsed}>
                <View style={styles.more}>
                  <ZNKHtmlText
                    htmlText={paymentInstructionDescriptionMore}
                    style={styles.text}
                    htmlStyles={htmlStyles}
                  />
                </View>
              </FoldingSection>
              <View style={styles.toggle}>
                <ZNKText variant="ui-small" ink="primary-interactive">
                  {getText(isCollapsed ? 'ins_see_more_title' : 'ins_see_less_title')}
                </ZNKText>
                <TurningChevron
                  turn={turn}
                  width={22}
                  height={22}
                  accentColor={color.uiBluePrimary}
                />
              </View>
            </View>
          </ZNKTouchableWrapper>
        ) : null}
      </View>
    </View>
  );
}

const { color, spacing, typography } = appResources;

const htmlStyles = { b: { ...typography.weightMedium, color: color.uiOrangePrimary } };

const styles = StyleSheet.create({
  section: { backgroundColor: color.uiLightPrimary },
  title: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: color.uiLightNeutral,
  },
  texts: { padding: spacing.m },
  text: { ...typography.uiSmall, color: color.uiDarkSecondary },
  more: { paddingTop: spacing.ml },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, marginTop: spacing.xs },
});
