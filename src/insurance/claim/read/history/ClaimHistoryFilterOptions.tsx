import { StyleSheet, View } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { FilterType } from './claimHistoryPeriod';

interface ClaimHistoryFilterOptionsProps {
  value?: FilterType;
  onChange?: (value: FilterType) => void;
}

const options = [
  ['PAST_180', 'ins_claim_history_filter_default'],
  ['OTHER', 'ins_claim_history_filter_other_date'],
] as const;

/** Whether the latest claims are shown, or those of some other time. */
export const ClaimHistoryFilterOptions = ({ value, onChange }: ClaimHistoryFilterOptionsProps) =>
  options.map(([type, label]) => (
    <ZNKTouchableWrapper
      key={type}
      accessibilityRole="radio"
      accessibilityState={{ checked: value === type }}
      onPress={() => onChange?.(type)}
    >
      <View style={styles.row}>
        <ZNKText style={styles.label}>{getText(label)}</ZNKText>
        {value === type && <CheckIcon width={14} height={14} accentColor={color.uiBluePrimary} />}
      </View>
    </ZNKTouchableWrapper>
  ));

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: 48,
    paddingVertical: spacing.xs,
    borderBottomWidth: border.width.thin,
    borderColor: color.uiLightSecondary,
  },
  label: { flex: 1 },
});
