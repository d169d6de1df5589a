import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { inert } from '@/kits/common/inert';
import { ShownOnly } from '@/kits/common/press/ShownOnly';
import { ZNKCardView, ZNKCheckbox, ZNKHtmlText, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { TurningChevron, useChevronTurn } from '@/kits/znk/controls/TurningChevron';
import { FoldingSection } from '@/kits/znk/overlays/FoldingSection';
import { appResources } from '@/kits/znk/theme/appResources';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { CdnImage } from '@/shared/images/CdnImage';
import type { AdditionalBenefitOption } from './additionalBenefit';

interface BenefitCardProps {
  item: AdditionalBenefitOption;
  /** HTML, under the title. */
  subtitle?: string;
  /** Names the two touch areas. */
  smartKey: string;
  isSelected: boolean;
  onChange: () => void;
}

/** Its header chooses a benefit. What is told of it unfolds with the choice, or by itself. */
export function BenefitCard({
  item: { title, icon, isEditable = false },
  subtitle,
  smartKey,
  isSelected,
  onChange,
  children,
}: PropsWithChildren<BenefitCardProps>) {
  const [isCollapsed, setIsCollapsed] = useState(!isSelected);
  const turn = useChevronTurn(!isCollapsed);
  const fold = (isFolded: boolean) => {
    setIsCollapsed(isFolded);
    // At the end of a list this moves another card under the finger, and a second tap would choose that.
    noteChangeUnderFinger();
  };
  return (
    <ZNKCardView style={styles.card}>
      <ZNKCardView elevation="raised" style={styles.header}>
        <ZNKTouchableWrapper
          smartKey={`${smartKey}_button`}
          accessibilityRole="checkbox"
          accessibilityLabel={title}
          accessibilityState={{ checked: isSelected, disabled: !isEditable }}
          disabled={!isEditable}
          onPress={() => {
            onChange();
            fold(isSelected);
          }}
        >
          <View style={styles.choice}>
            <ShownOnly {...inert}>
              <ZNKCheckbox value={isSelected} disabled={!isEditable} style={styles.checkbox} />
            </ShownOnly>
            <CdnImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
            <View style={styles.texts}>
              <ZNKText variant="ui-tiny">{title}</ZNKText>
              <ZNKHtmlText htmlText={subtitle} htmlStyles={htmlStyles} />
            </View>
          </View>
        </ZNKTouchableWrapper>
        <ZNKTouchableWrapper
          smartKey={`${smartKey}_collapsible_button`}
          accessibilityLabel={title}
          accessibilityState={{ expanded: !isCollapsed }}
          onPress={() => fold(!isCollapsed)}
        >
          <View style={styles.toggle}>
            <TurningChevron turn={turn} width={22} height={22} accentColor={color.uiBluePrimary} />
          </View>
        </ZNKTouchableWrapper>
      </ZNKCardView>
      <FoldingSection collapsed={isCollapsed}>
        <View style={styles.body}>{children}</View>
      </FoldingSection>
    </ZNKCardView>
  );
}

const { color, spacing, typography } = appResources;

const htmlStyles = {
  p: { ...typography.uiTiny, color: color.uiDarkSecondary },
  b: { ...typography.uiTiny, color: color.uiOrangePrimary },
};

const styles = StyleSheet.create({
  card: { marginHorizontal: spacing.m, marginTop: spacing.s },
  header: { flexDirection: 'row' },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingLeft: spacing.s,
    paddingVertical: spacing.s,
  },
  checkbox: { padding: 0 },
  icon: { width: 40, height: 40 },
  texts: { flex: 1 },
  toggle: { width: 44, alignItems: 'center', justifyContent: 'center' },
  body: { padding: spacing.s },
});
