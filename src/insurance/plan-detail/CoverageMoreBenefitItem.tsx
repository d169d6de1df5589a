import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InsurancePlanMoreBenefit } from '@/insurance/shared/insurancePlanDetail';
import { ZNKHtmlText, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { benefitStyles } from './benefitStyles';

interface CoverageMoreBenefitItemProps {
  item: InsurancePlanMoreBenefit;
  onOpenMoreCoverageLink: (url: string) => void;
}

/** What comes with a plan beside its cover. */
export const CoverageMoreBenefitItem = memo(function CoverageMoreBenefitItem({
  item,
  onOpenMoreCoverageLink,
}: CoverageMoreBenefitItemProps) {
  const { coverageMoreTitle, coverageMoreSubtitle, coverageMoreDescription } = item;
  const { coverageMoreLinkText, coverageMoreLinkUrl } = item;
  return (
    <View style={benefitStyles.row}>
      {coverageMoreTitle ? (
        <ZNKText style={benefitStyles.title}>{coverageMoreTitle}</ZNKText>
      ) : null}
      {coverageMoreSubtitle ? (
        <ZNKText style={benefitStyles.subtitle}>{coverageMoreSubtitle}</ZNKText>
      ) : null}
      {coverageMoreDescription ? (
        <View style={benefitStyles.description}>
          <ZNKHtmlText
            htmlText={coverageMoreDescription}
            addLineBreaks={false}
            htmlStyles={{ p: styles.paragraph }}
          />
        </View>
      ) : null}
      {coverageMoreLinkText && coverageMoreLinkUrl ? (
        <ZNKTouchableWrapper
          accessibilityRole="link"
          hitSlop={spacing.xs}
          onPress={() => onOpenMoreCoverageLink(coverageMoreLinkUrl)}
        >
          <View style={styles.link}>
            <ZNKText style={styles.linkText}>{coverageMoreLinkText}</ZNKText>
          </View>
        </ZNKTouchableWrapper>
      ) : null}
    </View>
  );
});

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  paragraph: {
    ...typography.uiTiny,
    lineHeight: 20,
    color: color.uiDarkSecondary,
    marginBottom: spacing.xxs,
  },
  link: { alignSelf: 'flex-start', marginTop: spacing.xs },
  linkText: { ...typography.uiSmall, ...typography.weightBold, color: color.brandKarvelBlue },
});
