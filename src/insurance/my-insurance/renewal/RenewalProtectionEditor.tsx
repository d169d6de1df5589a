import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AdditionalBenefitCheckboxItem } from '@/insurance/add-ons/benefits/AdditionalBenefitCheckboxItem';
import { AdditionalBenefitPriceFooter } from '@/insurance/add-ons/benefits/AdditionalBenefitPriceFooter';
import { type MarkupNode, parseMarkup } from '@/kits/common/markup/parseMarkup';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import { getAdditionalBenefitSelected, getTotalPrice } from './renewalPrices';
import type { Protection } from './renewalReview';

interface RenewalProtectionEditorProps {
  policyAdditionalBenefits: Protection[];
  /** Without protections. */
  planPrice: CurrencyValue;
  onApply: (items: Protection[]) => void;
}

const readTexts = (nodes: MarkupNode[]): string =>
  nodes.map((node) => (node.type === 'text' ? node.data : readTexts(node.children))).join('');

/** The content of a full-screen modal in which protections are chosen, above the price that they lead to. */
export function RenewalProtectionEditor({
  policyAdditionalBenefits,
  planPrice,
  onApply,
}: RenewalProtectionEditorProps) {
  const [isCollapsed, setIsCollapsed] = useState(true);
  // By their groups, of which each has one at most.
  const [protections, setProtections] = useState(() =>
    Object.fromEntries(policyAdditionalBenefits.map((item) => [`${item.groupId}`, item])),
  );
  const toggle = useCallback((groupId: Protection['groupId']) => {
    setProtections((before) => {
      const item = before[`${groupId}`];
      return { ...before, [`${groupId}`]: { ...item, isChecked: !item.isChecked } };
    });
  }, []);
  const items = Object.values(protections);
  const checked = getAdditionalBenefitSelected(items);

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.list}>
        {items.map((item) => (
          <AdditionalBenefitCheckboxItem
            key={item.groupId}
            item={item}
            isSelected={item.isChecked === true}
            onSelect={toggle}
            onUnselect={toggle}
          />
        ))}
      </ScrollView>
      <AdditionalBenefitPriceFooter
        isCollapsed={isCollapsed}
        onToggle={() => setIsCollapsed(!isCollapsed)}
        rows={checked.map(({ groupId, title, subtitle, optionData }) => ({
          key: `${groupId}`,
          title,
          subtitle: subtitle && readTexts(parseMarkup(subtitle)),
          price: currencyValueFormatter.format(optionData?.price),
        }))}
        totalPrice={getTotalPrice(planPrice, checked)}
        unitType={getText('ins_itinerary_certificate_car_annual_label')}
        onContinue={() => onApply(items)}
      />
    </View>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightStain },
  list: { paddingBottom: spacing.s },
});
