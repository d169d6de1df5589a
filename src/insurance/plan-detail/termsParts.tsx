import type { ReactElement } from 'react';
import { Animated, StyleSheet, View, type ViewProps } from 'react-native';
import type { InsurancePlanTnC } from '@/insurance/shared/insurancePlanDetail';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKHtmlText, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TextKey } from '@/localisation/i18nFacade';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { DocumentIcon } from './DocumentIcon';
import type { PlanDetailListProps } from './PlanCoverageList';

/* What the terms of a plan and the way to a claim are made of. */

export interface TermsListProps extends PlanDetailListProps {
  insurancePlanTnC?: InsurancePlanTnC;
}

/** A list, so that it can take part in what its page does with lists, though it has one row at most. */
export const TermsList = ({
  insurancePlanTnC,
  innerRef,
  children,
  ...list
}: TermsListProps & { children: (terms: InsurancePlanTnC) => ReactElement }) => (
  <Animated.FlatList<InsurancePlanTnC>
    {...list}
    ref={innerRef}
    data={insurancePlanTnC ? [insurancePlanTnC] : []}
    keyExtractor={flatListKeyExtractor}
    renderItem={({ item }) => children(item)}
  />
);

interface TermsBlockProps extends ViewProps {
  title?: TextKey;
}

/** A line divides the title from the content. */
export const TermsBlock = ({ title, children, style }: TermsBlockProps) => (
  <View style={[styles.block, style]}>
    {title && <ZNKText variant="title-2" smartKey={title} accessibilityRole="header" />}
    <View style={styles.divider} />
    {children}
  </View>
);

/** HTML texts, each behind a dot. */
export const BulletList = ({ lines }: { lines?: string[] }) =>
  lines?.map((line, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the same text may come twice
    <View key={index} style={styles.line}>
      <ZNKText style={[styles.text, styles.dot]}>•</ZNKText>
      <View style={styles.label}>
        <ZNKHtmlText htmlText={line} style={styles.text} htmlStyles={htmlStyles} />
      </View>
    </View>
  ));

interface DocumentRowProps {
  /** HTML. */
  label?: string;
  hasChevron?: boolean;
  /** Without it the row only informs. */
  onPress?: () => void;
}

/** Leads to a document. */
export function DocumentRow({ label, hasChevron = false, onPress }: DocumentRowProps) {
  const row = (
    <View style={styles.row}>
      <DocumentIcon accentColor={color.uiBluePrimary} />
      <View style={styles.label}>
        <ZNKHtmlText htmlText={label} style={styles.rowText} htmlStyles={htmlStyles} />
      </View>
      {hasChevron && <ChevronRightIcon accentColor={color.uiBluePrimary} />}
    </View>
  );
  if (!onPress) return row;
  return (
    <ZNKTouchableWrapper accessibilityRole="link" onPress={onPress}>
      {row}
    </ZNKTouchableWrapper>
  );
}

const { border, color, spacing, typography } = appResources;

const htmlStyles = { b: { ...typography.weightMedium, color: color.uiBlueDark } };

const styles = StyleSheet.create({
  block: { padding: spacing.m, backgroundColor: color.uiLightPrimary },
  divider: {
    height: border.width.thin,
    marginTop: spacing.s,
    backgroundColor: color.uiLightSecondary,
  },
  line: { flexDirection: 'row', gap: spacing.xs, marginTop: spacing.xs },
  text: { ...typography.uiTiny, lineHeight: 20, color: color.uiDarkSecondary },
  dot: { minWidth: 8 },
  label: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: color.uiLightNeutral,
  },
  rowText: { ...typography.uiSmall, color: color.uiDarkPrimary },
});
