import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InsurancePlanCoverageBenefit } from '@/insurance/shared/insurancePlanDetail';
import { ZNKHtmlText, ZNKText } from '@/kits/znk';
import { CdnImage } from '@/shared/images/CdnImage';
import { benefitStyles } from './benefitStyles';
import { ReadMoreToggle } from './ReadMoreToggle';

/** What a plan pays in one case. */
export const CoverageBenefitItem = memo(function CoverageBenefitItem({
  item,
}: {
  item: InsurancePlanCoverageBenefit;
}) {
  const [isLongShown, setIsLongShown] = useState(false);
  const { coverageLogo, coverageSubtitle, coverageDescriptionShort, coverageDescriptionLong } =
    item;
  return (
    <View style={benefitStyles.row}>
      <View style={styles.header}>
        {coverageLogo ? (
          <CdnImage source={{ uri: coverageLogo }} resizeMode="contain" style={styles.logo} />
        ) : null}
        <View style={styles.titles}>
          <ZNKText style={benefitStyles.title}>{item.coverageTitle}</ZNKText>
          {coverageSubtitle ? (
            <ZNKText style={benefitStyles.subtitle}>{coverageSubtitle}</ZNKText>
          ) : null}
        </View>
      </View>
      {coverageDescriptionShort ? (
        <View style={benefitStyles.description}>
          <ZNKHtmlText htmlText={coverageDescriptionShort} style={benefitStyles.text} />
        </View>
      ) : null}
      {isLongShown && (
        <View style={benefitStyles.description}>
          <ZNKHtmlText
            htmlText={coverageDescriptionLong}
            addLineBreaks={false}
            style={benefitStyles.text}
          />
        </View>
      )}
      {coverageDescriptionLong ? (
        <ReadMoreToggle isOpen={isLongShown} onToggle={setIsLongShown} />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 8 },
  logo: { width: 24, height: 24 },
  titles: { flex: 1, justifyContent: 'center', minHeight: 24 },
});
