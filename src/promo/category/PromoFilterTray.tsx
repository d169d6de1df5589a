import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { KZButton, useKZTheme } from '@/kits/kz';
import { ZNKImage, ZNKRadioButton, ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { PromoFilterGroup, PromoFilterOption, PromoSortOption } from './promoCategoryQueries';

export interface PromoFilterTrayProps {
  sort: PromoSortOption[];
  filter: PromoFilterGroup[];
  sortBy: string;
  /** Of the chosen options, whichever group they are in. */
  values: string[];
  isChosen: boolean;
  onSort: (value: string) => void;
  onToggle: (value: string) => void;
  onReset: () => void;
  onApply: () => void;
}

/** How a list can be sorted and narrowed. Nothing of it holds before it is applied. */
export const PromoFilterTray = ({
  sort,
  filter,
  sortBy,
  values,
  isChosen,
  onSort,
  onToggle,
  onReset,
  onApply,
}: PromoFilterTrayProps) => (
  <>
    <ScrollView style={styles.choices}>
      <SectionTitle text={getText('promo_filter_tray_sort_title')} />
      <View accessibilityRole="radiogroup" style={styles.radios}>
        {sort.map(({ label, value }) => (
          <ZNKRadioButton
            key={value}
            label={label}
            value={value === sortBy}
            onChange={() => onSort(value)}
          />
        ))}
      </View>
      <SectionTitle text={getText('promo_filter_tray_filter_title')} />
      {filter.map(
        ({ label, options }) =>
          options && (
            <View key={label} style={styles.section}>
              <ZNKText variant="title-2">{label}</ZNKText>
              <View style={styles.pills}>
                {options.map((option) => (
                  <FilterPill
                    {...option}
                    key={option.value}
                    isChosen={values.includes(option.value)}
                    onPress={() => onToggle(option.value)}
                  />
                ))}
              </View>
            </View>
          ),
      )}
    </ScrollView>
    <View style={[styles.footer, { paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() }]}>
      <View style={styles.button}>
        <KZButton
          label={getText('promo_filter_tray_reset_button')}
          role="SECONDARY"
          size="LARGE"
          stretchable
          disabled={!isChosen}
          onPress={onReset}
        />
      </View>
      <View style={styles.button}>
        <KZButton
          label={getText('promo_filter_tray_apply_button')}
          role="PRIMARY"
          size="LARGE"
          stretchable
          onPress={onApply}
        />
      </View>
    </View>
  </>
);

const SectionTitle = ({ text }: { text: string }) => (
  <View style={styles.band}>
    <ZNKText style={styles.bold}>{text}</ZNKText>
  </View>
);

interface FilterPillProps extends PromoFilterOption {
  isChosen: boolean;
  onPress: () => void;
}

function FilterPill({ label, iconUrl, isChosen, onPress }: FilterPillProps) {
  const { KZComponents } = useKZTheme();
  const chosen = {
    borderColor: color.uiBluePrimary,
    backgroundColor: KZComponents.KZUiBtngroupBgColorSelected,
  };
  return (
    <PressArea
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChosen }}
      onPress={onPress}
      style={[styles.pill, isChosen && chosen]}
    >
      {iconUrl ? <ZNKImage source={{ uri: iconUrl }} style={styles.icon} /> : null}
      <ZNKText variant="ui-small" style={styles.label}>
        {label}
      </ZNKText>
    </PressArea>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  choices: { flexShrink: 1 },
  band: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
    backgroundColor: color.uiLightNeutral,
  },
  bold: { fontWeight: 'bold' },
  radios: { paddingVertical: spacing.xxs },
  section: { gap: spacing.s, padding: spacing.m },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  pill: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
    borderWidth: 1,
    borderColor: color.borderDivide,
    borderRadius: 999,
  },
  icon: { width: 16, height: 16 },
  label: { flexShrink: 1 },
  footer: {
    flexDirection: 'row',
    gap: spacing.xs,
    padding: spacing.m,
    borderTopWidth: 1,
    borderColor: color.borderDivide,
  },
  button: { flex: 1 },
});
